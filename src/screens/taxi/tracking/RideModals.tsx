/*
 * Holds the two overlays of the ride tracking screen, one asking for a cancellation reason and one
 * for star ratings. Neither keeps state: values and callbacks come from the `cancellation` and
 * `rating` parts of `useRideTracking`, which also decide when each one opens and closes.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {InputBox} from '@/components/inputs/InputBox';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Picture} from '@/components/pictures/Picture';
import {StarRow} from '@/components/StarRow';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {radius} from '@/theme/tokens';
import {RideModal} from '../RideModal';
import type {RideTracking} from './useRideTracking';

/**
 * The button stays enabled while the reason is empty, since `submit` does that check and shows an
 * alert. It is disabled while `busy`, so a second tap can't send the cancellation twice.
 */
export const CancelRideSheet = ({
  isOpen,
  close,
  reason,
  setReason,
  busy,
  submit,
}: RideTracking['cancellation']) => (
  <BottomSheetModal
    label={Strings.CANCELLATION_REASON.trim()}
    isModalVisible={isOpen}
    onBackdropPress={close}
    mainContainView={() => (
      <>
        <SheetHeader title={Strings.CANCELLATION_REASON.trim()} onClose={close} />
        <InputBox
          multiline
          submitBehavior="blurAndSubmit"
          placeholder={Strings.WRITE_YOUR_REASON_HERE}
          value={reason}
          onChangeText={setReason}
          boxStyle={styles.reason}
        />
        <GradientButton
          btnText={Strings.CONFIRM_CANCELLATION}
          indicator={busy}
          disabled={busy}
          onPress={() => void submit()}
          marginTop={20}
        />
      </>
    )}
  />
);

/** Stars for each product of a completed ride. A tap on a star is sent at once. */
export function RatingModal({isOpen, close, lines, rate, writeReview}: RideTracking['rating']) {
  // `product_rating` drives both parts of a line: without it the row shows 0 stars and no review
  // link. Once `rate` has stored a rating in the job, the new `lines` arrive as props, the stars
  // fill and the link appears.
  const {link} = useBookingStyles();
  return (
    <RideModal show={isOpen} title={Strings.RATE_YOUR_RIDE} closeModal={close}>
      <ScrollView horizontal contentContainerStyle={styles.lines}>
        {lines.map(line => (
          <View key={line.id} style={styles.line}>
            <Picture source={line.image} prefix="proxy_url" width={60} height={60} style={styles.picture} />
            <StarRow
              size={30}
              stars={Number(line.product_rating?.rating ?? 0)}
              onRate={stars => rate(line, stars)}
            />
            {line.product_rating ? (
              <Tap onPress={() => writeReview(line)} hitSlop={12}>
                <Text style={link}>{Strings.WRITE_A_REVIEW}</Text>
              </Tap>
            ) : null}
          </View>
        ))}
      </ScrollView>
    </RideModal>
  );
}

/**
 * `flexGrow` stretches the content to the width of the scroll view, so that a few products are
 * centred; a longer row still grows past it and scrolls.
 */
const styles = StyleSheet.create({
  reason: {height: 90},
  lines: {flexGrow: 1, justifyContent: 'center', gap: 24},
  line: {alignItems: 'center', gap: 8},
  picture: {borderRadius: radius.lg},
});
