import {useListPadding} from '@/components/lists/useListPadding';
import {moderateScale} from '@/theme/sizes';

const GAP = 12;

/** Each card adds this gap below itself. */
export const CARD_GAP = moderateScale(GAP);

export const useCardListPadding = () => useListPadding(GAP, 16);
