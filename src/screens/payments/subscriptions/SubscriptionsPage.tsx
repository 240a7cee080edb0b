/*
 * Lays out a subscriptions screen around cards that the caller has built. The model supplies
 * loading, refreshing, failure, the payment notice and the sheet, while the caller decides what a
 * card looks like. The sheet sits beside the scroll view, not inside it, so it does not depend on
 * the list's content.
 */
import type {ReactNode} from 'react';
import {ScrollView, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {SkeletonRows} from '@/components/skeletons/SkeletonRows';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {PlanSheet} from './PlanSheet';
import type {SubscriptionsModel} from './useSubscriptions';

/**
 * Offers are rendered as an array, so the caller has to give each card a key.
 */
type Props = {
  model: SubscriptionsModel;
  /** The card of the user's subscription. */
  current: ReactNode;
  /** The cards of the plans on offer. */
  offers: ReactNode[];
};

/** Everything of a subscriptions screen but its cards. */
export function SubscriptionsPage({model, current, offers}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  const {list} = model;
  const heading = (text: string) => (
    <Text role="heading" style={styles.heading}>
      {text}
    </Text>
  );
  // A failed reload offers a retry only if there is no data; otherwise the list already loaded
  // stays in view. The heading over the offers depends on the current card: with one they are the
  // other plans, without one they are all plans. Empty offers get no heading.
  return (
    <TitledScreen title={Strings.SUBSCRIPTION} busy={model.busy} extendsUnderTabBar>
      <ScrollView
        refreshControl={pullToRefresh(theme, model.isRefreshing, model.refresh)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, {paddingBottom: bottom + gutter}]}
      >
        <PaymentNotice notice={model.notice} />
        {list.isLoading ? <SkeletonRows count={5} height={moderateScaleVertical(150)} /> : null}
        {list.hasFailed && !list.data ? <TryAgain onPress={list.reload} /> : null}
        {current ? heading(Strings.MYSUBSCRIPTION) : null}
        {current}
        {offers.length ? heading(current ? Strings.OTHERSUBSCRIPTION : Strings.ALLSUBSCRIPTION) : null}
        {offers}
      </ScrollView>
      <PlanSheet sheet={model.sheet} />
    </TitledScreen>
  );
}

/**
 * The gap separates headings and cards alike, so cards need no outer margins of their own.
 */
const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, gap: moderateScaleVertical(12), padding: gutter},
  heading: {...t.type('bold', 15), marginTop: 4},
}));
