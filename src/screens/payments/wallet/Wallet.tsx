/*
 * Shows the wallet balance above a paged list of its transactions. useWallet supplies the balance,
 * the pages and the state of a pending top-up; the screen turns them into a header and rows and
 * leaves loading to PagedList. Header and rows each read the tenant's currency from the store, so
 * both are written in the same one. Adding money happens on another route, which the header's
 * button opens.
 */
import dayjs from 'dayjs';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {Html} from '@/components/Html';
import {PagedList} from '@/components/lists/PagedList';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {SkeletonRows} from '@/components/skeletons/SkeletonRows';
import {TitledScreen} from '@/components/TitledScreen';
import {currencyNumberFormatter, currencySign, money} from '@/domain/money';
import type {WalletTransaction} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectTenantCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, renderedTextSize, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';
import {useWallet} from './useWallet';

/**
 * The balance has three cases. Undefined means it is not known yet and shows a dash, as in '€ –';
 * null counts as zero; a number is formatted, so 7.5 appears as '€ 7.50'.
 */
export function Wallet() {
  const styles = useStyles();
  // Added below the list's content, because the screen extends under the tab bar and the last row
  // must still be able to scroll clear of the bottom edge.
  const {bottom} = useSafeAreaInsets();
  const currency = useAppSelector(selectTenantCurrency);
  const {balance, pages, notice, busy} = useWallet();
  // Built as an element rather than as a component defined inside Wallet. Such a component would
  // be a new type on each render, and React would remount the header every time.
  const header = (
    <View style={styles.top}>
      <View style={styles.balanceCard}>
        <View>
          <Text style={styles.caption}>{Strings.AVAILABLE_BALANCE}</Text>
          <Text style={styles.balance}>
            {`${currencySign(currency)} ${balance === undefined ? '–' : currencyNumberFormatter(balance ?? 0)}`}
          </Text>
        </View>
        <GradientButton
          btnText={Strings.ADD_MONEY}
          onPress={() => openRoute('addMoney')}
          borderRadius={radius.full}
          btnStyle={styles.addButton}
          textStyle={styles.addLabel}
        />
      </View>
      <PaymentNotice notice={notice} />
      <Text role="heading" style={styles.heading}>
        {Strings.TRANSACTION_HISTORY}
      </Text>
    </View>
  );
  return (
    <TitledScreen title={Strings.WALLET} busy={busy} extendsUnderTabBar>
      <PagedList
        pages={pages}
        ListHeaderComponent={header}
        renderItem={({item}) => <TransactionRow transaction={item} />}
        ItemSeparatorComponent={Separator}
        skeleton={<SkeletonRows count={7} height={48} style={styles.skeleton} />}
        empty={<View />}
        contentContainerStyle={{paddingBottom: bottom}}
      />
    </TitledScreen>
  );
}

/**
 * Defined once at module level so that its identity stays the same between renders and the
 * separators are not remounted.
 */
const Separator = () => <DividerLine />;

/**
 * Expects one record of the history. The row keeps its date column even when there is no date, so
 * the purposes of neighbouring rows stay aligned.
 */
function TransactionRow({transaction: {type, amount, meta, created_at}}: {transaction: WalletTransaction}) {
  const styles = useStyles();
  const currency = useAppSelector(selectTenantCurrency);
  // The fallback to null makes a missing date invalid, and the row then leaves date and time out.
  // With undefined, dayjs would take the current time instead.
  const time = dayjs(created_at ?? null);
  // The type alone decides the sign, and any type other than 'deposit' counts as money going out.
  // Math.abs removes a sign the amount may carry: a deposit of 20 becomes '+€20.00', and another
  // type with -20 becomes '-€20.00' rather than a doubled minus.
  const isDeposit = type === 'deposit';
  return (
    <View style={styles.row}>
      <View style={styles.when}>
        {time.isValid() ? (
          <>
            <Text style={styles.date}>{time.format('MMM D, YYYY')}</Text>
            <Text style={styles.time}>{time.format('h:mm A')}</Text>
          </>
        ) : null}
      </View>
      <View style={styles.purpose}>
        <Html html={meta} style={styles.meta} />
      </View>
      <Text numberOfLines={1} style={[styles.amount, isDeposit && styles.deposit]}>
        {`${isDeposit ? '+' : '-'}${money(currency, Math.abs(Number(amount)))}`}
      </Text>
    </View>
  );
}

/**
 * Rows may wrap. The purpose has a minimum width based on the rendered text size, so with large
 * text the amount moves to a line of its own, where the automatic start margin still holds it at
 * the end edge.
 */
const useStyles = makeStyles(t => ({
  top: {padding: gutter, paddingBottom: moderateScale(10), gap: moderateScale(14)},
  balanceCard: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
    padding: moderateScale(18),
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
  caption: t.type('medium', 12, t.textSecondary),
  balance: t.type('bold', 26),
  addButton: {paddingHorizontal: moderateScale(18)},
  addLabel: {fontSize: textScale(12)},
  heading: {...t.type('bold', 11, t.textSecondary), marginTop: 4},
  skeleton: {padding: gutter},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: moderateScale(10),
    paddingHorizontal: gutter,
    paddingVertical: moderateScale(14),
    backgroundColor: t.surface,
  },
  when: {minWidth: moderateScale(80), alignItems: 'flex-start'},
  // Dates are English and amounts have a sign, so both read from left to right in every language.
  date: {...t.type('medium', 11), writingDirection: 'ltr'},
  time: {...t.type('regular', 10, t.textSecondary), writingDirection: 'ltr'},
  purpose: {flex: 1, minWidth: renderedTextSize(95)},
  meta: {...t.type('regular', 12), lineHeight: textScale(17)},
  amount: {...t.type('bold', 13), marginStart: 'auto', writingDirection: 'ltr'},
  deposit: {color: t.success},
}));
