import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {SocialProvider} from '@/domain/account/requests';
import {socialLoginRequest} from '@/domain/account/socialLogin';
import {isSet} from '@/domain/flag';
import type {TenantPreferences} from '@/domain/tenant/settings';
import type {StringKey} from '@/languages/en';
import {useBusy} from '@/models/requests/useBusy';
import {device} from '@/platform/device';
import {SocialSignIn} from '@/platform/signIn';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {ImageMap} from '@/theme/images';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {createRequestTracker} from '@/utils/requestTracker';
import {enterApp, getAuthDeviceFields} from './enterApp';

type Provider = {
  name: SocialProvider;
  /** The tenant preference that enables the provider. */
  flag: keyof TenantPreferences;
  icon: keyof typeof ImageMap;
  darkIcon?: keyof typeof ImageMap;
  label: StringKey;
  method: keyof typeof SocialSignIn;
  isAvailable?: () => boolean;
};

const providers: readonly Provider[] = [
  {name: 'google', flag: 'google_login', icon: 'ic_google2', label: 'CONTINUE_GOOGLE', method: 'googleLogin'},
  {name: 'facebook', flag: 'fb_login', icon: 'ic_fb2', label: 'CONTINUE_FACEBOOK', method: 'fbLogin'},
  {
    name: 'twitter',
    flag: 'twitter_login',
    icon: 'ic_twitter2',
    label: 'CONTINUE_TWITTER',
    method: '_twitterSignIn',
  },
  {
    name: 'apple',
    flag: 'apple_login',
    icon: 'ic_apple2',
    darkIcon: 'ic_apple',
    label: 'CONTINUE_APPLE',
    method: 'handleAppleLogin',
    isAvailable: () => device.platform === 'ios',
  },
];

type Options = {
  /** The providers for which a name is made up if they return none. */
  defaultNameFor?: 'all' | SocialProvider;
};

export type SocialSignInModel = ReturnType<typeof useSocialSignIn>;

const defaultName = () => `${device.applicationId.split('.').at(-1)} user`;

/**
 * Signs in through a social provider. Some providers may never respond, so waiting for one doesn't block the screen: the
 * next press replaces it, and leaving the screen drops its late response. Google always responds, and `busy` is true
 * until it does, because its account chooser takes a moment to appear.
 */
export function useSocialSignIn({defaultNameFor}: Options = {}) {
  const {busy: isSending, run} = useBusy();
  const [pending, setPending] = useState<SocialProvider>();
  const busy = isSending || pending === 'google';
  const [tracker] = useState(createRequestTracker);
  useOnFocus(() => tracker.invalidate);
  const preferences = useAppSelector(selectPreferences);
  const enabled = providers.filter(({flag}) => isSet(preferences[flag]));
  return {
    busy,
    isEnabled: enabled.length > 0,
    providers: enabled.filter(({isAvailable}) => isAvailable?.() ?? true),
    async signIn({name, method}: Provider) {
      if (busy) return;
      setPending(name);
      const isLatest = tracker.start();
      // No error message: the user cancelled, or the provider has shown its own.
      const account = await SocialSignIn[method]().catch(() => undefined);
      setPending(current => (current === name ? undefined : current));
      if (!isLatest()) return;
      const fallbackName = defaultNameFor === 'all' || defaultNameFor === name ? defaultName() : undefined;
      const body = account && socialLoginRequest(account, getAuthDeviceFields(), fallbackName);
      if (!body) return;
      await run(async () => {
        await Actions.socailLogin(name, body);
        enterApp();
      });
    },
  };
}
