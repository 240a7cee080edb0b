import {ApiEndpoints as E} from '@/api/endpoints';
import {get, getAt, post, postAt} from '@/api/endpoint';
import {ApiError} from '@/api/failure';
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
import type {Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import {ActionTypes as T} from '@/store/actionTypes';
import {setUserData} from '@/store/storage';
import {put} from '@/store/store';

/** The back end may only say that it has sent a code to the phone. */
type SignInReply = UserRecord | {is_phone: unknown; auth_token?: undefined};

/** Storage first: a restart right after a sign-in must find what the store holds. */
function updateProfile(user: UserRecord) {
  setUserData(user);
  put(T.LOGIN, user);
}

/** Wraps an operation that answers the user's record: only a record with a token is a session. */
function signsIn<Arguments extends unknown[], Reply extends {data: SignInReply}>(
  call: (...given: Arguments) => Promise<Reply>,
) {
  return async (...given: Arguments): Promise<Reply> => {
    const reply = await call(...given);
    if (reply.data?.auth_token) updateProfile(reply.data as UserRecord);
    return reply;
  };
}

const verify = post<VerifyAccountRequest, UserRecord>(E.VERIFY_ACCOUNT, ['code']);

const socialLogin = postAt<SocialLoginRequest, UserRecord>(E.SOCAIL_LOGIN_API, ['device']);

export const accountActions = {
  login: signsIn(post<EmailLoginRequest, UserRecord>(E.LOGIN_API, ['device'])),
  loginUsername: signsIn(post<UsernameLoginRequest, SignInReply>(E.LOGIN_BY_USERNAME, ['device'])),
  phoneloginOtp: signsIn(post<PhoneOtpLoginRequest, UserRecord>(E.PHONE_LOGIN_OTP, ['device'])),
  signUpApi: signsIn(post<SignupRequest, UserRecord>(E.SIGN_UP_API, ['device'])),
  socailLogin: signsIn((provider: SocialProvider, body: SocialLoginRequest) => socialLogin([provider], body)),
  /** Here only one word means that it went well: with any other the code was refused. */
  async verifyAccount(body: VerifyAccountRequest) {
    const reply = await verify(body);
    if (reply.status !== 'Success') throw new ApiError('refused', reply.message ?? '');
    return reply;
  },
  resendOTP: post<SendTokenRequest>(E.RESEND_OTP, ['code']),
  /** These two say how it went in `success`. */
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
  /** A form with one file, `upload_photo`. */
  imageUpload: post<FormData>(E.UPLOAD_PHOTO, ['base']),
  getAllSubscriptions: get(E.GET_ALL_SUBSCRIPTION_PLANS, ['base']),
  selectSpecificSubscriptionPlan: getAt(E.SELECT_SPECIFIC_PLAN, ['base']),
  purchaseSubscriptionPlan: postAt<{payment_option_id: number; transaction_id?: string}>(
    E.PURCHASE_SPECIFIC_PLAN,
    ['base'],
  ),
  cancelSubscriptionPlan: postAt<Record<string, never>>(E.CANCEL_SPECIFIC_PLAN, ['base']),
  getLoyaltyInfo: get(E.GET_LOYALTY_INFO, ['base']),
  updateProfile,
  userLogout,
  /** Nothing while the phone does not know. */
  updateInternetConnection: (connected: boolean | undefined) => put(T.NO_INTERNET, connected),
};
