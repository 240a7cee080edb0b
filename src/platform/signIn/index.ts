import {GoogleSignin} from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import {Platform} from 'react-native';
import {GraphRequest, GraphRequestManager, LoginManager, Profile, Settings} from 'react-native-fbsdk-next';
import {twitterSignIn} from './twitter';
import type {SocialSignInProviders, SocialSignInResult} from './types';

export const SocialSignIn: SocialSignInProviders = {
  /** Signs out first, so that the account chooser appears every time. */
  async googleLogin() {
    GoogleSignin.configure();
    await GoogleSignin.signOut();
    return (await GoogleSignin.signIn()).data?.user;
  },

  /**
   * On iOS the Graph API requires the app tracking permission, which this app never requests. The profile
   * comes from the limited login instead.
   */
  async fbLogin() {
    Settings.initializeSDK(); // deferred so that the SDK runs only for users who choose it
    LoginManager.logOut();
    const {isCancelled} = await LoginManager.logInWithPermissions(['email', 'public_profile'], 'limited');
    if (isCancelled) return undefined;
    if (Platform.OS === 'android') return fetchGraphProfile();
    const profile = await Profile.getCurrentProfile();
    return profile?.userID ? {userID: profile.userID, name: profile.name, email: profile.email} : undefined;
  },

  async handleAppleLogin() {
    const {EMAIL, FULL_NAME} = Apple.AppleAuthenticationScope;
    const {identityToken, ...credential} = await Apple.signInAsync({requestedScopes: [EMAIL, FULL_NAME]});
    const state = await Apple.getCredentialStateAsync(credential.user);
    if (state !== Apple.AppleAuthenticationCredentialState.AUTHORIZED || !identityToken) return undefined;
    return {identityToken, fullName: credential.fullName, email: credential.email};
  },

  _twitterSignIn: twitterSignIn,
};

/** The result has no e-mail address if the user declined to share it. */
const fetchGraphProfile = () =>
  new Promise<SocialSignInResult | undefined>(resolve => {
    const parameters = {fields: {string: 'email,name,picture,friends'}};
    const request = new GraphRequest('/me', {parameters}, (error, profile) =>
      resolve(error ? undefined : profile),
    );
    new GraphRequestManager().addRequest(request).start();
  });
