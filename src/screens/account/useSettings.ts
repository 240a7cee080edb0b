import {useEffect} from 'react';
import {useColorScheme} from 'react-native';
import {Actions} from '@/actions/actions';
import type {CurrencyOption, LanguageOption} from '@/domain/tenant/settings';
import {switchLanguage} from '@/models/account/switchLanguage';
import {fetchCart} from '@/models/cart/cartRequests';
import {useBusy} from '@/models/requests/useBusy';
import {playHapticEffect} from '@/platform/haptics';
import {savePrinterForRestart} from '@/printing/printerHandover';
import {selectLanguage, selectLanguages, selectServiceMode} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {useAppSelector} from '@/store/store';

/** Keeps the loader up long enough to notice, because nothing else on this screen reacts to a new currency. */
const CURRENCY_LOADER_MS = 1000;

export function useSettings() {
  const currencies = useAppSelector(state => state.initBoot.currencies);
  const languages = useAppSelector(selectLanguages);
  const language = useAppSelector(selectLanguage);
  const type = useAppSelector(selectServiceMode);
  const followsSystem = useAppSelector(state => state.initBoot.themeToggle);
  const isDark = useAppSelector(state => state.initBoot.themeColor);
  const isSystemDark = useColorScheme() === 'dark';
  const {busy, run} = useBusy();

  // Copy the system theme to the saved one, so that turning "automatic" off doesn't change the theme.
  useEffect(() => {
    if (followsSystem) Actions.setAppTheme(isSystemDark);
  }, [followsSystem, isSystemDark]);

  function changeCurrency(currency: CurrencyOption) {
    if (currency.iso_code === currencies.primary_currency?.iso_code) return;
    // Together, because a settings response in between would store the previous currency again.
    setItem('setPrimaryCurrent', {...currencies, primary_currency: currency});
    Actions.updateCurrency(currency);
    fetchCart({type}).catch(() => undefined); // cart bars show its total
    void run(() => new Promise(resolve => setTimeout(resolve, CURRENCY_LOADER_MS)));
  }

  return {
    busy,
    isDark,
    setDark(dark: boolean) {
      Actions.setAppTheme(dark);
      playHapticEffect('rigid');
    },
    followsSystem,
    setFollowsSystem(follows: boolean) {
      Actions.setToggle(follows);
      playHapticEffect('rigid');
    },
    currency: currencies.primary_currency,
    currencies: currencies.all_currencies ?? [],
    changeCurrency,
    language,
    languages,
    changeLanguage: (selected: LanguageOption) => void switchLanguage(selected, savePrinterForRestart),
  };
}
