import {GoogleSignin} from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import {Platform} from 'react-native';
import {GraphRequest, GraphRequestManager, LoginManager, Profile, Settings} from 'react-native-fbsdk-next';
import {twitterSignIn} from './twitter';
import type {SocialSignIn as Contract, SocialSignInResult} from './types';

export const SocialSignIn: Contract = {
  /** Signs out first, so that the accounts are offered each time. */
  async googleLogin() {
    GoogleSignin.configure();
    await GoogleSignin.signOut();
    return (await GoogleSignin.signIn()).data?.user;
  },

  /**
   * On an iPhone only an app that may follow people everywhere gets to ask Facebook's graph. Ours never wants to: the
   * sign-in itself tells who it was.
   */
  async fbLogin() {
    Settings.initializeSDK(); // nothing of Facebook runs before somebody wants it
    LoginManager.logOut();
    const {isCancelled} = await LoginManager.logInWithPermissions(['email', 'public_profile'], 'limited');
    if (isCancelled) return undefined;
    if (Platform.OS === 'android') return askGraph();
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

/** Without an e-mail address when the person keeps it to themselves. */
const askGraph = () =>
  new Promise<SocialSignInResult | undefined>(resolve => {
    const parameters = {fields: {string: 'email,name,picture,friends'}};
    const request = new GraphRequest('/me', {parameters}, (error, profile) =>
      resolve(error ? undefined : profile),
    );
    new GraphRequestManager().addRequest(request).start();
  });
