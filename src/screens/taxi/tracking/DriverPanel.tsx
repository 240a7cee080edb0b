/*
 * Draws the card that shows who drives a job, the proof photos and the booked products with the
 * rider's answers. All of it comes from the one `job` prop; only `Proofs` keeps state, namely
 * which photo is enlarged. `Stars` and `Proofs` render nothing when they have no data, so the card
 * can place them without checks of its own.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {DividerLine} from '@/components/DividerLine';
import {Picture} from '@/components/pictures/Picture';
import {RoundImage} from '@/components/pictures/RoundImage';
import {Tap} from '@/components/Tap';
import {answersOf, driverNumber, proofImages} from '@/domain/booking/job';
import type {DispatchTracking} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {RideModal} from '../RideModal';

/** The driver, the proof photos, and the booked vehicle with the rider's answers. */
export function DriverPanel({job}: {job: DispatchTracking}) {
  const styles = useStyles();
  const shared = useBookingStyles();
  const {order} = job;
  // A job without order details gives an empty list, so the card then ends after the vehicle row.
  const lines = job.order_details?.products ?? [];
  // A falsy result drops the whole caption, so the label never stands without a number.
  const number = driverNumber(order?.driver_id);
  return (
    <View style={styles.card}>
      <Text style={shared.title}>{Strings.DRIVER_DETAILS}</Text>
      <View style={shared.row}>
        <RoundImage img={job.agent_image ?? undefined} size={40} />
        <View style={shared.flex}>
          <Text style={shared.text}>{order?.name}</Text>
          {number ? <Text style={shared.caption}>{`${Strings.DRIVER_NUMBER} ${number}`}</Text> : null}
        </View>
        <Stars rating={Number(job.avgrating)} />
      </View>
      <Proofs urls={proofImages(job)} />
      <DividerLine />
      <View style={shared.row}>
        <Text style={[shared.title, shared.flex]}>{Strings.ORDER_DETAIL}</Text>
        <Text style={shared.text}>{[order?.color, order?.plate_number].filter(Boolean).join(' · ')}</Text>
      </View>
      {lines.map(line => (
        <View key={line.id} style={styles.line}>
          <View style={shared.row}>
            <Picture source={line.image} width={40} height={40} style={styles.thumbnail} />
            <View style={shared.flex}>
              <Text style={shared.text}>{line.product_name}</Text>
              <Text style={shared.caption}>{`${Strings.NUMBER_OF_ITEMS} ${lines.length}`}</Text>
            </View>
            <Stars rating={Number(job.avgrating)} />
          </View>
          {answersOf(line).map(({question, answer}, i) => (
            <View key={i}>
              <Text style={shared.caption}>{question}:</Text>
              <Text style={shared.text}>{answer || Strings.NO_ANSWER}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Callers pass `Number(job.avgrating)`, which is NaN for a missing value and 0 for null. Both are
 * falsy, so an unrated driver gets no stars instead of five empty ones. The fill is rounded but
 * the spoken label is not: 3.6 fills four stars and reads "3.6 / 5".
 */
function Stars({rating}: {rating: number}) {
  const styles = useStyles();
  if (!rating) return null;
  return (
    <View accessible role="img" aria-label={`${rating} / 5`} style={styles.stars}>
      {[1, 2, 3, 4, 5].map(n => (
        <Image
          key={n}
          source={ImageMap.starWhite}
          style={[styles.star, n <= Math.round(rating) && styles.filledStar]}
        />
      ))}
    </View>
  );
}

function Proofs({urls}: {urls: readonly string[]}) {
  const styles = useStyles();
  const {title} = useBookingStyles();
  // The URL doubles as the open flag: undefined means closed, so the modal can't be open without a
  // chosen photo.
  const [shownUrl, setShownUrl] = useState<string>();
  // This exit must stay below the hooks, because the list can go from empty to filled between
  // renders and React needs the same hooks each time. It also drops the divider and the title.
  if (!urls.length) return null;
  return (
    <>
      <DividerLine />
      <Text style={title}>{Strings.DELIVERYPROOF}</Text>
      <View style={styles.proofs}>
        {urls.map((url, i) => (
          <Tap key={i} accessibilityLabel={`${Strings.PROOF} ${i + 1}`} onPress={() => setShownUrl(url)}>
            <Picture source={url} width={44} height={44} style={styles.thumbnail} />
          </Tap>
        ))}
      </View>
      <RideModal
        show={shownUrl !== undefined}
        title={Strings.PROOF}
        closeModal={() => setShownUrl(undefined)}
      >
        <Picture
          source={shownUrl}
          width={width}
          height={height / 3}
          style={[styles.thumbnail, styles.fullWidth]}
        />
      </RideModal>
    </>
  );
}

/**
 * `filledStar` only sets the tint and relies on coming after `star` in the style array, where the
 * later value wins.
 */
const useStyles = makeStyles(t => ({
  card: {
    gap: moderateScale(10),
    padding: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.surfaceVariant,
  },
  line: {gap: moderateScale(8)},
  thumbnail: {borderRadius: t.radius.sm},
  fullWidth: {width: '100%'},
  proofs: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  stars: {flexDirection: 'row', gap: 1},
  star: {width: 15, height: 15, tintColor: t.textMuted},
  filledStar: {tintColor: t.star},
}));
