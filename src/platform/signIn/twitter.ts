/*
 * Signs a user in with the three steps of OAuth 1.0a. `twitterSignIn` obtains a request token,
 * `openSignInPage` shows the web page for it and waits for a verifier, and both are exchanged for
 * an access token that signs the profile request. Each step needs the result of the one before, so
 * the order is fixed. Returning without a verifier gives undefined, while a refused request
 * rejects.
 */
import {AppState} from 'react-native';
import {buildSettings} from '@/config';
import {deepLinks} from '@/platform/deepLinks';
import {links} from '@/platform/links';
import {withTimeout} from '@/utils/withTimeout';
import {signedHeader} from './oauth';
import type {SocialSignInResult} from './types';

const BASE_URL = 'https://api.twitter.com';

/** The redirect URL after sign-in. It must be allowed in the tenant's Twitter project. */
const CALLBACK_URL = `${buildSettings.linkScheme}://twitter`;
const CALLBACK_TIMEOUT_MS = 1500;
const REQUEST_TIMEOUT_MS = 20_000;

/** Twitter has no mobile SDK, so the user signs in on its web page in the device's browser. */
export async function twitterSignIn(): Promise<SocialSignInResult | undefined> {
  const requestToken = new URLSearchParams(
    await signedRequest('POST', '/oauth/request_token', {oauth_callback: CALLBACK_URL}),
  );
  const oauth_token = requestToken.get('oauth_token') ?? '';
  const oauth_verifier = await openSignInPage(oauth_token);
  if (!oauth_verifier) return undefined;

  // This secret belongs to the request token and signs just the exchange. The profile request
  // below is signed with the access token's own secret.
  const secret = requestToken.get('oauth_token_secret') ?? '';
  const accessToken = new URLSearchParams(
    await signedRequest('POST', '/oauth/access_token', {oauth_token, oauth_verifier}, secret),
  );
  const profile = JSON.parse(
    await signedRequest(
      'GET',
      '/1.1/account/verify_credentials.json',
      {oauth_token: accessToken.get('oauth_token') ?? ''},
      accessToken.get('oauth_token_secret') ?? '',
      {include_email: 'true', skip_status: 'true'},
    ),
  ) as {name?: string; email?: string};
  return {
    userID: accessToken.get('user_id') ?? undefined,
    userName: accessToken.get('screen_name') ?? undefined,
    name: profile.name,
    email: profile.email,
  };
}

async function signedRequest(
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
  // The signature covers `query`, so exactly the same parameters must be in the URL that is
  // fetched.
  const authorization = signedHeader(method, BASE_URL + path, secrets, {...common, ...oauth}, query);
  const search = new URLSearchParams(query).toString();
  return withTimeout(REQUEST_TIMEOUT_MS, async signal => {
    const response = await fetch(BASE_URL + path + (search && `?${search}`), {
      method,
      headers: {authorization},
      signal,
    });
    // `fetch` resolves for error statuses too. Without this check, the error text would be parsed
    // as if it held tokens.
    if (!response.ok) throw new Error('Twitter refused the sign-in');
    return response.text();
  });
}

/** Resolves to the OAuth verifier, or to undefined if the user returns without signing in. */
const openSignInPage = (token: string) =>
  new Promise<string | undefined>(resolve => {
    const finish = (verifier?: string | null) => {
      unsubscribe();
      appState.remove();
      resolve(verifier ?? undefined);
    };
    const unsubscribe = deepLinks.subscribe(link => {
      const params = new URLSearchParams(
        link.startsWith(`${CALLBACK_URL}?`) ? link.slice(CALLBACK_URL.length + 1) : '',
      );
      // A link with another URL yields no parameters and is ignored. Comparing the token keeps a
      // late callback from an earlier attempt from completing this one.
      if (params.get('oauth_token') === token) finish(params.get('oauth_verifier'));
    });
    // Ends the wait when the user comes back without a callback: 1.5 seconds after the return,
    // `finish` runs without a verifier. If the link came first, the timer still fires, but a
    // settled promise ignores the second `resolve`.
    const appState = AppState.addEventListener('change', state => {
      // The callback link arrives shortly after the app returns to the foreground.
      if (state === 'active') setTimeout(finish, CALLBACK_TIMEOUT_MS);
    });
    const signInUrl = `${BASE_URL}/oauth/authenticate?oauth_token=${encodeURIComponent(token)}`;
    // If the page did not open, no callback can be expected, so the wait ends at once.
    void links.open(signInUrl).then(opened => !opened && finish());
  });
