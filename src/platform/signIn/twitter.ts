import {AppState} from 'react-native';
import {buildSettings} from '@/config';
import {deepLinks} from '@/platform/deepLinks';
import {links} from '@/platform/links';
import {signedHeader} from './oauth';
import type {SocialSignInResult} from './types';

const HOST = 'https://api.twitter.com';

/** Where the sign-in page sends the person back to. The tenant's Twitter project must allow this address. */
const CALLBACK = `${buildSettings.linkScheme}://twitter`;

/** Twitter keeps no library for phones: the person signs in on its own page, in the phone's browser. */
export async function twitterSignIn(): Promise<SocialSignInResult | undefined> {
  const asked = new URLSearchParams(await call('POST', '/oauth/request_token', {oauth_callback: CALLBACK}));
  const oauth_token = asked.get('oauth_token') ?? '';
  const oauth_verifier = await visitSignInPage(oauth_token);
  if (!oauth_verifier) return undefined;

  const secret = asked.get('oauth_token_secret') ?? '';
  const access = new URLSearchParams(
    await call('POST', '/oauth/access_token', {oauth_token, oauth_verifier}, secret),
  );
  const profile = JSON.parse(
    await call(
      'GET',
      '/1.1/account/verify_credentials.json',
      {oauth_token: access.get('oauth_token') ?? ''},
      access.get('oauth_token_secret') ?? '',
      {include_email: 'true', skip_status: 'true'},
    ),
  ) as {name?: string; email?: string};
  return {
    userID: access.get('user_id') ?? undefined,
    userName: access.get('screen_name') ?? undefined,
    name: profile.name,
    email: profile.email,
  };
}

async function call(
  method: 'GET' | 'POST',
  path: string,
  oauth: Record<string, string>,
  tokenSecret = '',
  query: Record<string, string> = {},
): Promise<string> {
  const {consumerKey = '', consumerSecret = ''} = buildSettings.twitter ?? {};
  const common = {
    oauth_consumer_key: consumerKey,
    oauth_nonce: Array.from({length: 32}, () => Math.floor(Math.random() * 36).toString(36)).join(''),
    oauth_signature_method: 'HMAC-SHA1',
    oauth_timestamp: String(Math.floor(Date.now() / 1000)),
    oauth_version: '1.0',
  };
  const secrets = [consumerSecret, tokenSecret] as const;
  const authorization = signedHeader(method, HOST + path, secrets, {...common, ...oauth}, query);
  const search = new URLSearchParams(query).toString();
  const response = await fetch(HOST + path + (search && `?${search}`), {method, headers: {authorization}});
  if (!response.ok) throw new Error('Twitter refused the sign-in');
  return response.text();
}

/** What the page proves the sign-in with; nothing when the person comes back without having signed in. */
const visitSignInPage = (token: string) =>
  new Promise<string | undefined>(resolve => {
    const finish = (proof?: string | null) => {
      unsubscribe();
      appState.remove();
      resolve(proof ?? undefined);
    };
    const unsubscribe = deepLinks.subscribe(link => {
      const answer = new URLSearchParams(
        link.startsWith(`${CALLBACK}?`) ? link.slice(CALLBACK.length + 1) : '',
      );
      if (answer.get('oauth_token') === token) finish(answer.get('oauth_verifier'));
    });
    const appState = AppState.addEventListener('change', state => {
      // The link that brings the answer arrives a moment after the app has come to the front.
      if (state === 'active') setTimeout(finish, 1500);
    });
    const page = `${HOST}/oauth/authenticate?oauth_token=${encodeURIComponent(token)}`;
    void links.open(page).then(opened => !opened && finish());
  });
