import {useEffect} from 'react';
import {useColorScheme} from 'react-native';
import {Actions} from '@/actions/actions';
import type {CurrencyOption} from '@/domain/tenant/settings';
import {switchLanguage} from '@/models/account/switchLanguage';
import {useBusy} from '@/models/requests/useBusy';
import {haptics} from '@/platform/haptics';
import {keepPrinter} from '@/printing/keepPrinter';
import {selectLanguage, selectLanguages} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {useAppSelector} from '@/store/store';

/** Long enough to be seen: nothing else on the screen changes with the currency. */
const MOMENT = 1000;

export function useSettings() {
  const currencies = useAppSelector(state => state.initBoot.currencies);
  const languages = useAppSelector(selectLanguages);
  const language = useAppSelector(selectLanguage);
  const followsPhone = useAppSelector(state => state.initBoot.themeToggle);
  const isDark = useAppSelector(state => state.initBoot.themeColor);
  const phoneIsDark = useColorScheme() === 'dark';
  const {busy, run} = useBusy();

  // The choice goes along with the phone, so that it stays as it is when it stops to follow.
  useEffect(() => {
    if (followsPhone) Actions.setAppTheme(phoneIsDark);
  }, [followsPhone, phoneIsDark]);

  function chooseCurrency(currency: CurrencyOption) {
    if (currency.iso_code === currencies.primary_currency?.iso_code) return;
    setItem('setPrimaryCurrent', {...currencies, primary_currency: currency});
    void run(async () => {
      await new Promise(resolve => setTimeout(resolve, MOMENT));
      Actions.updateCurrency(currency);
    });
  }

  return {
    busy,
    isDark,
    chooseAppearance(dark: boolean) {
      Actions.setAppTheme(dark);
      haptics.play('rigid');
    },
    followsPhone,
    followPhone(follows: boolean) {
      Actions.setToggle(follows);
      haptics.play('rigid');
    },
    currency: currencies.primary_currency,
    currencies: currencies.all_currencies ?? [],
    chooseCurrency,
    language,
    languages,
    chooseLanguage: (language: {id: number}) => void switchLanguage(language, keepPrinter),
  };
}
