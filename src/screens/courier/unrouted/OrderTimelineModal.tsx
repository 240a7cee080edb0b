/*
 * Shows a delivery as a vertical timeline in a bottom overlay, with a payment summary beneath it.
 * The steps and the summary are constants, so nothing is loaded. Each step goes to a TimelineRow,
 * whose optional fields decide what the row adds and how long its dashed line is. The modal keeps
 * no state of its own: the caller decides whether it is visible and what closing does.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import Svg, {Line} from 'react-native-svg';
import {useBookingStyles} from '@/components/booking/styles';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {ImageMap, type BundledImage} from '@/theme/images';
import {height, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {ValueRows} from '../samples/ValueRows';

/**
 * An image adds a picture to the row and rideStatus adds the call and chat buttons. The type of
 * rideStatus has no false: a step either sets it or leaves it out.
 */
type Step = {
  id: number;
  status: string;
  time?: string;
  address: string;
  image?: BundledImage;
  rideStatus?: true;
};

const address = '24 Garden Street, Chandigarh';
/**
 * Shown in array order. The id is the React key, so it has to be unique. The third step has no
 * time, which leaves the text on the right of its row empty.
 */
const pickupArray: readonly Step[] = [
  {id: 1, status: 'Package picked up', time: '2:20 pm', address, image: ImageMap.cabLarge},
  {id: 2, status: 'Driver en route to delivery', time: '2:20 pm', address, rideStatus: true},
  {id: 3, status: 'Delivery pending', address},
];

/**
 * The close icon and the overlay's onBack both call closeModal, so the caller has one place in
 * which to hide the modal.
 */
type Props = {isModalVisible?: boolean; closeModal: () => void};

/** A full-screen timeline of a sample delivery. */
function OrderTimelineModal({isModalVisible = false, closeModal}: Props) {
  const styles = useStyles();
  const {content} = useBookingStyles();
  const {bottom} = useSafeAreaInsets();
  // Only the steps are inside the scroll view, so the divider and the payment rows stay in place
  // while the steps move. The bottom inset becomes padding, which keeps the last row clear of the
  // system's own area.
  return (
    <Overlay label={Strings.TRACKDETAIL} visible={isModalVisible} position="bottom" onBack={closeModal}>
      <View style={[styles.screen, {paddingBottom: bottom}]}>
        <HeaderIcon
          icon={ImageMap.closeButton}
          accessibilityLabel={Strings.BACK}
          onPress={closeModal}
          style={styles.close}
        />
        <ScrollView bounces={false}>
          {pickupArray.map(step => (
            <TimelineRow key={step.id} {...step} />
          ))}
        </ScrollView>
        <DividerLine />
        <View style={content}>
          <ValueRows
            rows={[
              ['Total amount paid', '$50.50'],
              ['Order ID', '34567892'],
              ['Paid using', 'Visa •••• 2346'],
            ]}
          />
        </View>
      </View>
    </Overlay>
  );
}

function TimelineRow({status, time, address, image, rideStatus}: Step) {
  const styles = useStyles();
  const {accent} = useTheme();
  const {row, flex, text, caption, buttonText} = useBookingStyles();
  // Shared by both buttons, so that they keep the same width and text style.
  const button = {containerStyle: styles.button, textStyle: buttonText};
  // The Svg gets a fixed height for each kind of row: 180 with an image, 140 with buttons, 75
  // otherwise. The image is tested first, so a step with both would get 180. The line runs at x
  // 0.5 because a stroke of 1 then fills the Svg's width of 1 exactly, and none of it is cut off.
  // A change to the picture or button size needs new heights here.
  return (
    <View style={styles.step}>
      <View style={styles.rail}>
        <Image source={ImageMap.checkbox} />
        <Svg width={1} height={image ? 180 : rideStatus ? 140 : 75}>
          <Line x1="0.5" y1="0" x2="0.5" y2="100%" stroke={accent} strokeWidth={1} strokeDasharray="2 2" />
        </Svg>
      </View>
      <View style={styles.details}>
        <View style={[row, styles.heading]}>
          <View style={flex}>
            <Text style={text}>{status}</Text>
            <Text numberOfLines={1} style={caption}>
              {address}
            </Text>
          </View>
          <Text style={caption}>{time}</Text>
        </View>
        {image ? <Image source={image} resizeMode="contain" style={styles.picture} /> : null}
        {rideStatus ? (
          <View style={row}>
            <GradientButton btnText={Strings.CALL} {...button} />
            <BorderedButton btnText={Strings.CHAT} {...button} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

export const OrderTimelinePreview = () => <OrderTimelineModal isModalVisible closeModal={goBack} />;

/**
 * The rail's fixed share of 20% makes the text of each row start at the same place. The screen
 * asks for the full height but may shrink, so it can give way to a smaller container.
 */
const useStyles = makeStyles(t => ({
  screen: {height, flexShrink: 1, backgroundColor: t.surface},
  close: {alignSelf: 'flex-start', margin: 12},
  step: {flexDirection: 'row'},
  rail: {width: '20%', alignItems: 'center'},
  details: {flex: 1, gap: 16, paddingEnd: 16},
  heading: {alignItems: 'baseline'},
  picture: {width: 160, height: 120},
  button: {width: width / 3},
}));
