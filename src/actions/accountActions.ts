import {ApiError, requireData} from '@/api/apiError';
import type {ApiResponse} from '@/api/client';
import {post, postAt} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {userLogout} from '@/api/session';
import type {
  ContactUsRequest,
  EmailLoginRequest,
  PasswordChangeRequest,
  PhoneOtpLoginRequest,
  ProfileUpdateRequest,
  ResetPasswordRequest,
  SendTokenRequest,
  SignupRequest,
  SocialLoginRequest,
  SocialProvider,
  UsernameLoginRequest,
  VerifyAccountRequest,
} from '@/domain/account/requests';
import type {UserRecord} from '@/domain/account/user';
import {isSet, type Flag, type Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import {ActionTypes as T} from '@/store/actionTypes';
import {setUserData} from '@/store/storage';
import {dispatch} from '@/store/store';

/** Puts a user into the store without persisting it. */
const saveUserData = (user: UserRecord) => dispatch(T.LOGIN, user);

/** Writes to storage first, so that a restart right after signing in restores the same user. */
function updateProfile(user: UserRecord) {
  setUserData(user);
  saveUserData(user);
}

/** Signs in the user that a response returns. Rejects if there is none, or one without a token. */
function signIn({status, message, data}: ApiResponse<UserRecord>) {
  const user = data?.auth_token ? data : undefined; // a refusal may come with an empty record
  if (!user && status === 'Error') throw new ApiError('refused', message ?? '');
  updateProfile(requireData(user));
}

const withSignIn =
  <Arguments extends unknown[]>(call: (...args: Arguments) => Promise<ApiResponse<UserRecord>>) =>
  async (...args: Arguments) =>
    signIn(await rejectIfSessionChanged(call(...args))); // a late response must not replace another user

const loginByUsername = post<UsernameLoginRequest, UserRecord & {is_phone?: Flag}>(E.LOGIN_BY_USERNAME, [
  'device',
]);

const verify = post<VerifyAccountRequest, UserRecord>(E.VERIFY_ACCOUNT, ['code']);

const socialLogin = postAt<SocialLoginRequest, UserRecord>(E.SOCAIL_LOGIN_API, ['device']);

export const accountActions = {
  login: withSignIn(post<EmailLoginRequest, UserRecord>(E.LOGIN_API, ['device'])),
  /** Resolves to true if the user still has to enter a code, even if the response already contains a token. */
  async loginUsername(body: UsernameLoginRequest & {password: string}) {
    const response = await rejectIfSessionChanged(loginByUsername(body));
    const needsCode = isSet(response.data?.is_phone);
    if (!needsCode) signIn(response);
    return needsCode;
  },
  /** Without a password, the endpoint only sends a new code. */
  resendLoginCode: loginByUsername,
  phoneloginOtp: withSignIn(post<PhoneOtpLoginRequest, UserRecord>(E.PHONE_LOGIN_OTP, ['device'])),
  signUpApi: withSignIn(post<SignupRequest, UserRecord>(E.SIGN_UP_API, ['device'])),
  socailLogin: withSignIn((provider: SocialProvider, body: SocialLoginRequest) =>
    socialLogin([provider], body),
  ),
  /** This endpoint reports a wrong code with any `status` other than "Success". */
  async verifyAccount(body: VerifyAccountRequest) {
    const response = await verify(body);
    if (response.status !== 'Success') throw new ApiError('refused', response.message ?? '');
    return response;
  },
  resendOTP: post<SendTokenRequest>(E.RESEND_OTP, ['code']),
  onSendOTP: post<Record<string, Numeric>>(E.SEND_OTP, ['code']),
  /** These two return their message in `success`. */
  forgotApi: post<{email: string}>(E.FORGOT_API, ['code']),
  resetPassword: post<ResetPasswordRequest>(E.RESET_PASSWORD, ['code']),
  changePassword: post<PasswordChangeRequest>(E.CHANGE_PASSWORD, ['code']),
  profileBasicInfo: post<
    ProfileUpdateRequest,
    {name: string; email: string; phone_number: Numeric; cca2: string; callingCode?: Numeric}
  >(E.PROFILE_BASIC_INFO, ['code']),
  uploadProfileImage: post<{type: 'jpg'; avatar: string}, ImageRef>(E.UPLOAD_PROFILE_IMAGE, ['code']),
  contactUs: post<ContactUsRequest>(E.CONTACT_US, ['code']),
  sendRefferalCode: post<{email: string}>(E.SEND_REFFERAL_CODE, ['code']),
  /** Multipart body with one file, `upload_photo`. */
  imageUpload: post<FormData>(E.UPLOAD_PHOTO, ['base']),
  saveUserData,
  updateProfile,
  userLogout,
  /** Signs out and resets the whole store, including the tenant's settings. */
  logout() {
    userLogout();
    dispatch(T.CLEAR_REDUX_STATE, undefined);
  },
  /** `connected` is undefined while the state is unknown. */
  updateInternetConnection: (connected: boolean | undefined) => dispatch(T.NO_INTERNET, connected),
};
