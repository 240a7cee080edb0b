/*
 * Covers signing in, registering, verifying an e-mail address or phone number, and resetting a
 * password. The sign-in routes find or create a user and end in `signIn`, which stores the push
 * token, sends any code still needed, moves the guest cart and builds the reply. Codes follow a
 * two-step path: one request calls `sendCode`, and a later one calls `validateCode` with the same
 * recipient. Failed checks return early, before the user is changed.
 */
import {z} from 'zod';
import {success, failure, route, type RequestContext, type Envelope} from '../engine/route';
import {byEmail, byPhone, validateCode, createUser, sendCode, findUser} from '../db/accounts';
import {transferGuestCart} from '../db/cart';
import {createToken} from '../db/tokens';
import type {Tenant, User} from '../db/types';

/**
 * Spread into the body of each route that signs a user in. The bodies are strict, so a device
 * field missing here would cause the request to be rejected.
 */
const device = {
  device_type: z.enum(['android', 'ios']),
  device_token: z.string().min(1),
  fcm_token: z.string().min(1),
};
/**
 * The app may send a number or text. Both become text, so 41 and '41' are treated alike.
 */
const callingCode = z.union([z.string(), z.number()]).transform(String);

/** Returns the account id. Apple sends a new JWT on every sign-in, with the stable id in its payload. */
function socialAccountId(id: string): string {
  const [, payload, signature] = id.split('.');
  // Only a value with three parts separated by dots is read as a JWT. Any other id is returned
  // unchanged.
  if (!payload || !signature) return id;
  // JWTs use the URL variant of base64, whose '-' and '_' `atob` does not accept, so they are
  // mapped back to '+' and '/'.
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))).sub;
}

/**
 * Enough to tell an e-mail address from a phone number in the shared username field.
 */
const isEmail = (text: string) => text.includes('@');

export const authRoutes = [
  route({
    method: 'POST',
    path: '/auth/login',
    headers: 'device',
    body: z.strictObject({email: z.string(), password: z.string(), ...device}),
    handler: context => signInByPassword(context, context.body.email, context.body.password),
  }),

  route({
    method: 'POST',
    path: '/auth/loginViaUsername',
    headers: 'device',
    // Sent without a password to request a new verification code.
    body: z.strictObject({
      username: z.string(),
      password: z.string().optional(),
      dialCode: callingCode,
      countryData: z.string(),
      ...device,
    }),
    handler(context) {
      const {username, password, dialCode} = context.body;
      // The username decides the path: an address needs a password, while a phone number leads to
      // a code. A missing password becomes '' and goes through the same comparison.
      if (isEmail(username)) return signInByPassword(context, username, password ?? '');
      const user = findUser(context.db, context.tenant, byPhone(username, dialCode));
      if (!user) return failure('We know no account with this phone number.');
      sendCode(context.db, context.tenant, user.phone);
      // A request without a password only asks for another code, so its reply carries no user
      // data.
      return success(
        password === undefined ? undefined : {...userResponse(context.tenant, user), is_phone: 1},
        'We have sent a code to your phone.',
      );
    },
  }),

  route({
    method: 'POST',
    path: '/auth/verify/phoneLoginOtp',
    headers: 'device',
    body: z.strictObject({username: z.string(), dialCode: callingCode, verifyToken: z.string(), ...device}),
    handler(context) {
      const {username, dialCode, verifyToken} = context.body;
      const user = findUser(context.db, context.tenant, byPhone(username, dialCode));
      if (!user) return failure('We know no account with this phone number.');
      const error = validateCode(context.db, context.tenant, username, verifyToken);
      if (error) return failure(error);
      // Set before `signIn`, which would otherwise send a new code to the number just verified.
      user.phoneVerified = true;
      return signIn(context, user);
    },
  }),

  route({
    method: 'POST',
    path: '/auth/register',
    headers: 'device',
    body: z.strictObject({
      name: z.string().min(1),
      phone_number: z.string().regex(/^\d*$/),
      dial_code: callingCode,
      country_code: z.string().length(2),
      email: z.string(),
      password: z.string().min(6),
      refferal_code: z.string(),
      ...device,
    }),
    handler(context) {
      const {
        name,
        phone_number: phone,
        dial_code: dialCode,
        country_code: country,
        email,
        password,
      } = context.body;
      // Blank fields are not looked up, since a user may register with only an e-mail address or
      // only a phone number.
      if (email && findUser(context.db, context.tenant, byEmail(email)))
        return failure('This e-mail address has an account already. Please log in.');
      if (phone && findUser(context.db, context.tenant, byPhone(phone, dialCode)))
        return failure('This phone number has an account already. Please log in.');
      // The account is named after the e-mail address, or after the phone number if the address is
      // empty.
      return signIn(
        context,
        createUser(context.db, context.tenant, email || phone, {
          name,
          phone,
          dialCode,
          country,
          email,
          password,
        }),
      );
    },
  }),

  route({
    method: 'POST',
    path: '/social/login/:provider',
    headers: 'device',
    body: z.strictObject({
      name: z.string().optional(),
      auth_id: z.union([z.string().min(1), z.number()]),
      phone_number: z.literal(''),
      email: z.string().optional(),
      ...device,
    }),
    handler(context) {
      const {name, email = '', auth_id: id} = context.body;
      // The provider is part of the account name, so equal ids from two providers stay apart: id
      // 123 from `google` gives `google-123`.
      const account = `${context.params.provider}-${socialAccountId(String(id))}`;
      const existing = findUser(
        context.db,
        context.tenant,
        user => user.account === account || byEmail(email)(user),
      );
      // A new user's address counts as verified if the provider sent one, so `signIn` sends no
      // code for it. Without an address there is nothing to send to.
      return signIn(
        context,
        existing ??
          createUser(context.db, context.tenant, account, {
            name: name ?? '',
            email,
            emailVerified: email !== '',
          }),
      );
    },
  }),

  route({
    method: 'POST',
    path: '/auth/sendToken',
    headers: 'code',
    requiresAuth: true,
    body: z.discriminatedUnion('type', [
      z.strictObject({type: z.literal('email'), email: z.string()}),
      z.strictObject({type: z.literal('phone'), phone_number: z.string(), dial_code: callingCode}),
    ]),
    handler({db, tenant, user, body}) {
      // The user may have corrected the e-mail address or phone number, so store the value being verified.
      if (body.type === 'email') {
        // The format is checked before anything is stored, so a mistyped address does not replace
        // the old one.
        if (!isEmail(body.email)) return failure('Please enter a valid e-mail address.');
        // A new value has not been proven yet, so the verified flag is reset along with it.
        Object.assign(user!, {email: body.email, emailVerified: false});
        sendCode(db, tenant, body.email);
        return success(undefined, `We have sent a code to ${body.email}.`);
      }
      // Accepts 5 to 15 digits and nothing else: '12345' passes, while '1234' and '+12345' fail.
      if (!/^\d{5,15}$/.test(body.phone_number)) return failure('Please enter a valid phone number.');
      Object.assign(user!, {phone: body.phone_number, dialCode: body.dial_code, phoneVerified: false});
      sendCode(db, tenant, body.phone_number);
      return success(undefined, `We have sent a code to +${body.dial_code} ${body.phone_number}.`);
    },
  }),

  route({
    method: 'POST',
    path: '/auth/verifyAccount',
    headers: 'code',
    requiresAuth: true,
    body: z.discriminatedUnion('type', [
      z.strictObject({type: z.literal('email'), otp: z.string()}),
      z.strictObject({type: z.literal('phone'), otp: z.string(), phone_number: z.string()}),
    ]),
    handler({db, tenant, user, body, headers}) {
      // The e-mail address comes from the user, where `sendToken` stored it. The phone number
      // comes from the request and is stored again below once its code is accepted.
      const to = body.type === 'email' ? user!.email : body.phone_number;
      const error = validateCode(db, tenant, to, body.otp);
      if (error) return failure(error);
      if (body.type === 'email') user!.emailVerified = true;
      else Object.assign(user!, {phone: to, phoneVerified: true});
      // Without the preferences, so that tests show whether the app keeps those it has.
      return success(
        {...userResponse(tenant, user!, headers.get('authorization')!), client_preference: null},
        'Thank you, that is verified.',
      );
    },
  }),

  route({
    method: 'POST',
    path: '/auth/forgotPassword',
    headers: 'code',
    body: z.strictObject({email: z.string()}),
    handler({db, tenant, body}) {
      const user = findUser(db, tenant, byEmail(body.email));
      if (!user) return failure('We know no account with this e-mail address.');
      sendCode(db, tenant, user.email);
      // The text goes in `success`, not in the envelope that the `success` helper builds for other
      // routes.
      return {status: 'Success', success: 'We have sent you a code to set a new password.'};
    },
  }),

  route({
    method: 'POST',
    path: '/auth/resetPassword',
    headers: 'code',
    body: z.strictObject({
      email: z.string(),
      otp: z.string(),
      new_password: z.string().min(6),
      confirm_password: z.string(),
    }),
    handler({db, tenant, body}) {
      const user = findUser(db, tenant, byEmail(body.email));
      if (!user) return failure('We know no account with this e-mail address.');
      // The code is checked against the stored address, the same value that `forgotPassword` sent
      // it to.
      const error = validateCode(db, tenant, user.email, body.otp);
      if (error) return failure(error);
      if (body.new_password !== body.confirm_password) return failure('The two passwords differ.');
      user.password = body.new_password;
      return {
        status: 'Success',
        success: 'Your password is changed. Please log in.',
        message: 'Your password is changed. Please log in.',
      };
    },
  }),
];

/**
 * `signIn` reads only the push token from the body, so this type accepts the differing bodies of
 * all sign-in routes.
 */
type SignInContext = RequestContext<{fcm_token: string}>;

function signInByPassword(context: SignInContext, email: string, password: string): Envelope {
  const user = findUser(context.db, context.tenant, byEmail(email));
  // An unknown address and a wrong password get the same message.
  if (!user || user.password !== password) return failure('E-mail address or password is not right.');
  return signIn(context, user);
}

/**
 * The last step of each sign-in. It expects a user whose identity the caller has settled, and
 * checks no password or code itself.
 */
function signIn(context: SignInContext, user: User): Envelope {
  const {db, tenant, device, body} = context;
  user.pushToken = body.fcm_token;
  const preferences = tenant.preferences;
  // A code goes out only if the tenant demands verification, the user has not done it and there is
  // an address. The phone is tested separately, so one sign-in can send two codes.
  if (preferences.verify_email && !user.emailVerified && user.email) sendCode(db, tenant, user.email);
  if (preferences.verify_phone && !user.phoneVerified && user.phone) sendCode(db, tenant, user.phone);
  // Moves what was put in the cart on this device before signing in to the user.
  transferGuestCart(db, tenant, device, user);
  return success(userResponse(tenant, user));
}

/**
 * The default creates a token only when none is passed. `signIn` relies on that, while
 * `verifyAccount` passes the request's own token so that the session continues.
 */
function userResponse(tenant: Tenant, user: User, auth_token = createToken(user)) {
  // The verified flags are stored as booleans but sent as 0 or 1.
  return {
    auth_token,
    name: user.name,
    email: user.email,
    phone_number: user.phone,
    dial_code: user.dialCode,
    cca2: user.country,
    source: user.avatar,
    refferal_code: referralCode(user),
    verify_details: {
      is_email_verified: Number(user.emailVerified),
      is_phone_verified: Number(user.phoneVerified),
    },
    client_preference: {
      verify_email: tenant.preferences.verify_email,
      verify_phone: tenant.preferences.verify_phone,
    },
  };
}

/**
 * Takes the first word of the name in capitals and appends the id: 'blue bird' with id 7 gives
 * BLUE7, and an empty name gives FRIEND7. The id keeps codes distinct for users who share a first
 * name.
 */
const referralCode = (user: User) => `${(user.name || 'FRIEND').split(' ')[0]!.toUpperCase()}${user.id}`;
