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
import {enterApp, thisPhone} from './enterApp';

type Provider = {
  name: SocialProvider;
  /** The tenant's switch. */
  flag: keyof TenantPreferences;
  icon: keyof typeof ImageMap;
  darkIcon?: keyof typeof ImageMap;
  label: StringKey;
  ask: keyof typeof SocialSignIn;
  exists?: () => boolean;
};

const providers: readonly Provider[] = [
  {name: 'google', flag: 'google_login', icon: 'ic_google2', label: 'CONTINUE_GOOGLE', ask: 'googleLogin'},
  {name: 'facebook', flag: 'fb_login', icon: 'ic_fb2', label: 'CONTINUE_FACEBOOK', ask: 'fbLogin'},
  {
    name: 'twitter',
    flag: 'twitter_login',
    icon: 'ic_twitter2',
    label: 'CONTINUE_TWITTER',
    ask: '_twitterSignIn',
  },
  {
    name: 'apple',
    flag: 'apple_login',
    icon: 'ic_apple2',
    darkIcon: 'ic_apple',
    label: 'CONTINUE_APPLE',
    ask: 'handleAppleLogin',
    exists: () => device.platform === 'ios',
  },
];

/** Signing in with an account that the person has elsewhere. `nameless` names who has no name there. */
export function useSocialSignIn(nameless?: string) {
  const {busy, run} = useBusy();
  const preferences = useAppSelector(selectPreferences);
  const offered = providers.filter(({flag}) => isSet(preferences[flag]));
  return {
    busy,
    isOffered: offered.length > 0,
    providers: offered.filter(({exists}) => exists?.() ?? true),
    signIn: ({name, ask}: Provider) =>
      run(async () => {
        // Whoever closes the provider's window, or is refused there, knows it already.
        const account = await SocialSignIn[ask]().catch(() => undefined);
        const body = account && socialLoginRequest(account, thisPhone(), nameless);
        if (!body) return;
        const {data} = await Actions.socailLogin(name, body);
        if (data?.auth_token) enterApp(data);
      }),
  };
}
