/*
 * Renders a fixed list of notices as cards that can be swiped to show a delete icon behind them.
 * Each row has its own Suspense boundary, whose fallback is the same row without the gesture, so
 * the text is readable even while the swipe component is still loading.
 */
import {Suspense} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {SwipeToReveal} from '@/components/gestures/lazy';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TransformedText} from '@/components/TransformedText';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

/**
 * `status` is either the badge's text or 0 for no badge.
 */
type Notice = {id: number; message: string; time: string; status: string | 0};

/**
 * Ids are the position plus one, so they are unique and can serve as keys. The first two notices
 * (`i` 0 and 1) get the status 'new', the rest get 0.
 */
const SAMPLE_NOTICES: Notice[] = [
  'Your order #1042 is on its way',
  'Get 20% off your next order this weekend',
  'Your order #1038 was cancelled',
  'Your card ending in 4242 was added',
  'Your order #1031 was delivered',
  'Free delivery from bakeries near you until noon',
  'Your order #1027 was accepted',
  'Your card ending in 4242 expires next month',
].map((message, i) => ({id: i + 1, message, time: '2 hours ago', status: i < 2 ? 'new' : 0}));

/**
 * Goes to the first row alone, as 3 seconds; the other rows pass undefined.
 */
const PREVIEW_DELAY_MS = 3000;

/** Shows sample notices: the back end has no list of them, and nothing can be deleted. */
export function Notifications() {
  const styles = useStyles();
  const {groupedBackground} = useTheme();
  return (
    <ScreenWrapper bgColor={groupedBackground} statusBarColor={groupedBackground}>
      <HeaderBar leftIcon={ImageMap.cross} centerTitle={Strings.NOTIFICATION} />
      <DividerLine />
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {SAMPLE_NOTICES.map((notice, i) => (
          <Suspense key={notice.id} fallback={<NotificationRow data={notice} />}>
            <SwipeToReveal
              behind={<Image source={ImageMap.delete} style={styles.delete} />}
              previewDelay={i === 0 ? PREVIEW_DELAY_MS : undefined}
            >
              <NotificationRow data={notice} />
            </SwipeToReveal>
          </Suspense>
        ))}
      </ScrollView>
    </ScreenWrapper>
  );
}

/**
 * Serves both as the swipe's content and as its fallback, so it must not depend on the gesture.
 * The badge needs the ternary with null: `status && ...` would yield the number 0, and React
 * Native throws on a bare number outside a `Text`.
 */
function NotificationRow({data: {message, time, status}}: {data: Notice}) {
  const styles = useStyles();
  const card = useCardStyles();
  return (
    <View style={[card.card, card.row]}>
      <Image source={ImageMap.notif} style={card.icon} />
      <View style={card.flex}>
        <Text numberOfLines={TITLE_LINES} style={styles.message}>
          {message}
        </Text>
        <Text style={card.caption}>{time}</Text>
      </View>
      {status ? <TransformedText style={styles.badge}>{status}</TransformedText> : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  list: {paddingHorizontal: moderateScale(10), paddingVertical: moderateScaleVertical(20), gap: 20},
  delete: {width: 24, height: 24, tintColor: t.danger, resizeMode: 'contain'},
  message: {...t.type('medium', 14), marginBottom: 2},
  badge: {
    ...t.type('bold', 12, '#1E2428'), // the yellow is the same in dark mode
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: t.radius.xs,
    backgroundColor: t.star,
    textTransform: 'uppercase',
  },
}));
