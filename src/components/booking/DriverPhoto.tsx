/*
 * Draws a round picture of one fixed, scaled size, with a placeholder user image as the fallback.
 */
import {Picture} from '@/components/pictures/Picture';
import {PlaceholderImages} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {radius} from '@/theme/tokens';

/**
 * Computed once, when the module loads.
 */
const SIZE = moderateScale(64);
const ROUND = {borderRadius: radius.full};

export const DriverPhoto = ({url}: {url: string | null | undefined}) => (
  <Picture source={url} width={SIZE} height={SIZE} fallback={PlaceholderImages.dummyUser} style={ROUND} />
);
