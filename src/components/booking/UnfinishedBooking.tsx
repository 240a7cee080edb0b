import {ActivityIndicator, type StyleProp, type ViewStyle} from 'react-native';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {Strings} from '@/languages/strings';
import type {BookingKind} from '@/models/booking/bookingPurpose';
import {useBookingPayment} from '@/models/booking/useBookingPayment';
import {useAttempt} from '@/store/attempt';
import {useTheme} from '@/theme/theme';

type Props = {kind: BookingKind; style: StyleProp<ViewStyle>};

/** Shows a booking that was paid for or sent, but never confirmed. After a restart, the user learns of it here. */
export function UnfinishedBooking(props: Props) {
  const hasAttempt = useAttempt(props.kind) !== undefined;
  return hasAttempt ? <BookingNotice {...props} /> : null;
}

function BookingNotice({kind, style}: Props) {
  const {accent} = useTheme();
  const {busy, notice} = useBookingPayment(kind);
  if (busy) return <ActivityIndicator aria-label={Strings.LOADING} color={accent} style={style} />;
  return <PaymentNotice notice={notice} style={style} />;
}
