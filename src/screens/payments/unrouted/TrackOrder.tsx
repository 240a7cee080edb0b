import type {StaticScreenProps} from '@react-navigation/native';
import {TitledScreen} from '@/components/TitledScreen';

/** The frame of a tracking page, without content. */
export const TrackOrder = ({route}: StaticScreenProps<{paymentTitle?: string} | undefined>) => (
  <TitledScreen title={route.params?.paymentTitle ?? ''}>{null}</TitledScreen>
);
