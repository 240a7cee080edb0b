import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, Text, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {RadioMark} from '@/components/RadioMark';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {takesCard} from '@/domain/payment/path';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {changeMethod} from '@/models/checkout/paymentPage';
import {useBusy} from '@/models/requests/useBusy';
import {showApiError} from '@/models/requests/showApiError';
import {openRoute} from '@/routing/navigate';
import {cards} from '@/platform/cards';
import type {CardDetails} from '@/platform/cards/types';
import {AboveKeyboard} from '@/platform/keyboard';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {showAlert} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';

/** How the cart will be paid. A card is typed here, in the payment library's own field, and leaves it as a token. */
export function AllPaymentMethods() {
  const styles = useStyles();
  const {ground, background} = useTheme();
  const {busy, run} = useBusy();
  const {stripe_publishable_key: key} = useAppSelector(selectPreferences);
  const [options, setOptions] = useState<PaymentOption[]>();
  const [chosen, setChosen] = useState<PaymentOption | null>(null);
  const [card, setCard] = useState<CardDetails | null>(null);

  useEffect(() => {
    if (key) cards.start(key);
  }, [key]);

  const [asked, setAsked] = useState(1);
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    Actions.getListOfPaymentMethod(['cart']).then(
      ({data}) => setOptions(data ?? []),
      (error: unknown) => {
        setFailed(true);
        showApiError(error);
      },
    );
  }, [asked]);

  function askAgain() {
    setFailed(false);
    setAsked(n => n + 1);
  }

  function toggle(option: PaymentOption) {
    setChosen(option.id === chosen?.id ? null : option);
    setCard(null); // the field starts empty each time
  }

  async function handBack(selectedMethod: PaymentOption, tokenInfo?: string) {
    await changeMethod();
    openRoute('Cart', {selectedMethod, tokenInfo});
  }

  function select() {
    if (!chosen) return showError(Strings.SELECTPAYEMNTMETHOD);
    if (!takesCard(chosen)) return void run(() => handBack(chosen));
    if (!card) return showError(Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD);
    void run(async () => {
      const {token, error} = await cards.createToken();
      if (token) await handBack(chosen, token);
      else if (error) showAlert('', error, [{text: Strings.OK}]);
    });
  }

  return (
    <ScreenWrapper bgColor={ground} isLoadingB={busy || (!options && !hasFailed)}>
      <HeaderBar centerTitle={Strings.PAYMENT} headerStyle={{backgroundColor: background}} />
      <DividerLine />
      <AboveKeyboard style={styles.fills}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
          {hasFailed ? <TryAgain onPress={askAgain} /> : null}
          {options?.length === 0 ? <Text style={styles.none}>{Strings.NO_PAYMENT_METHOD}</Text> : null}
          {options?.map(option => {
            const isChosen = option.id === chosen?.id;
            return (
              <View key={option.id} style={styles.option}>
                <Tap
                  onPress={() => toggle(option)}
                  accessibilityRole="radio"
                  accessibilityState={{checked: isChosen}}
                  style={styles.row}
                >
                  <RadioMark isOn={isChosen} />
                  <Text style={styles.title}>{option.title_lng || option.title}</Text>
                </Tap>
                {isChosen && takesCard(option) ? (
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
      </AboveKeyboard>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  fills: {flex: 1},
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
  none: {...t.type('medium', 13, t.textSoft), margin: 'auto'},
  button: {marginHorizontal: moderateScale(16)},
}));
