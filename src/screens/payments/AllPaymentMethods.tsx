import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, Text, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {RadioIcon} from '@/components/RadioIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {takesCard} from '@/domain/payment/path';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {changeMethod} from '@/models/checkout/paymentPage';
import {useBusy} from '@/models/requests/useBusy';
import {useRequest} from '@/models/requests/useRequest';
import {cards} from '@/platform/cards';
import type {CardDetails} from '@/platform/cards/types';
import {KeyboardAvoider} from '@/platform/keyboard';
import {openRoute} from '@/routing/navigate';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {showAlert} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';

const loadOptions = async () => (await Actions.getListOfPaymentMethod(['cart'])).data ?? [];

/** The cart's payment method picker. Card details stay in the payment library's field; only a token is returned. */
export function AllPaymentMethods() {
  const styles = useStyles();
  const {groupedBackground, background} = useTheme();
  const {busy, run} = useBusy();
  const {stripe_publishable_key: key} = useAppSelector(selectPreferences);
  const {data: options, isLoading, hasFailed, reload} = useRequest(loadOptions);
  const [selected, setSelected] = useState<PaymentOption | null>(null);
  const [card, setCard] = useState<CardDetails | null>(null);

  useEffect(() => {
    if (key) cards.init(key);
  }, [key]);

  function toggle(option: PaymentOption) {
    setSelected(option.id === selected?.id ? null : option);
    setCard(null); // the card field remounts empty
  }

  async function returnToCart(selectedMethod: PaymentOption, tokenInfo?: string) {
    await changeMethod();
    openRoute('Cart', {selectedMethod, tokenInfo});
  }

  function select() {
    if (!selected) return showError(Strings.SELECTPAYEMNTMETHOD);
    if (!takesCard(selected)) return void run(() => returnToCart(selected));
    if (!card) return showError(Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD);
    void run(async () => {
      const {token, error} = await cards.createToken();
      if (token) await returnToCart(selected, token);
      else if (error) showAlert('', error, [{text: Strings.OK}]);
    });
  }

  return (
    <ScreenWrapper bgColor={groupedBackground} isLoadingB={busy || isLoading}>
      <HeaderBar centerTitle={Strings.PAYMENT} headerStyle={{backgroundColor: background}} />
      <DividerLine />
      <KeyboardAvoider style={styles.flex}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
          {hasFailed ? <TryAgain onPress={reload} /> : null}
          {options?.length === 0 ? <Text style={styles.empty}>{Strings.NO_PAYMENT_METHOD}</Text> : null}
          {options?.map(option => {
            const isSelected = option.id === selected?.id;
            return (
              <View key={option.id} style={styles.option}>
                <Tap
                  onPress={() => toggle(option)}
                  accessibilityRole="radio"
                  accessibilityState={{checked: isSelected}}
                  style={styles.row}
                >
                  <RadioIcon isSelected={isSelected} />
                  <Text style={styles.title}>{option.title_lng || option.title}</Text>
                </Tap>
                {isSelected && takesCard(option) ? (
                  <View style={styles.card}>
                    <cards.CardField onChange={setCard} onBlur={Keyboard.dismiss} />
                  </View>
                ) : null}
              </View>
            );
          })}
        </ScrollView>
        <GradientButton
          btnText={Strings.SELECT}
          onPress={select}
          marginTop={moderateScaleVertical(12)}
          marginBottom={moderateScaleVertical(16)}
          containerStyle={styles.button}
        />
      </KeyboardAvoider>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  flex: {flex: 1},
  list: {flexGrow: 1, gap: moderateScaleVertical(10), padding: moderateScale(16)},
  option: {
    paddingHorizontal: moderateScale(14),
    paddingVertical: 4,
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 52},
  card: {marginBottom: moderateScaleVertical(12)},
  title: {...t.type('bold', 13), flex: 1},
  empty: {...t.type('medium', 13, t.textSecondary), margin: 'auto'},
  button: {marginHorizontal: moderateScale(16)},
}));
