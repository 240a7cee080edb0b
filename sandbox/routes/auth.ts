import {z} from 'zod';
import {done, refused, route, type Call, type Envelope} from '../engine/route';
import {byEmail, byPhone, faultOfCode, openAccount, sendCode, userBy} from '../world/accounts';
import {adoptCart} from '../world/cart';
import {tokenOf} from '../world/tokens';
import type {User} from '../world/records';

const device = {
  device_type: z.enum(['android', 'ios']),
  device_token: z.string().min(1),
  fcm_token: z.string().min(1),
};
const callingCode = z.union([z.string(), z.number()]).transform(String);
/** Apple sends a signed token that is new at each sign-in; the account's id lies in its middle part. */
function subjectOf(id: string): string {
  const [, payload, signature] = id.split('.');
  if (!payload || !signature) return id;
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))).sub;
}

const isEmail = (text: string) => text.includes('@');

export const authRoutes = [
  route({
    method: 'POST',
    path: '/auth/login',
    headers: 'device',
    body: z.strictObject({email: z.string(), password: z.string(), ...device}),
    answer: call => signInByPassword(call, call.body.email, call.body.password),
  }),

  route({
    method: 'POST',
    path: '/auth/loginViaUsername',
    headers: 'device',
    // Without a password it is the wish for a new code.
    body: z.strictObject({
      username: z.string(),
      password: z.string().optional(),
      dialCode: callingCode,
      countryData: z.string(),
      ...device,
    }),
    answer(call) {
      const {username, password, dialCode} = call.body;
      if (isEmail(username)) return signInByPassword(call, username, password ?? '');
      const user = userBy(call.world, call.tenant, byPhone(username, dialCode));
      if (!user) return refused('We know no account with this phone number.');
      sendCode(call.world, call.tenant, user.phone);
      return done({is_phone: 1}, 'We have sent a code to your phone.');
    },
  }),

  route({
    method: 'POST',
    path: '/auth/verify/phoneLoginOtp',
    headers: 'device',
    body: z.strictObject({username: z.string(), dialCode: callingCode, verifyToken: z.string(), ...device}),
    answer(call) {
      const {username, dialCode, verifyToken} = call.body;
      const user = userBy(call.world, call.tenant, byPhone(username, dialCode));
      if (!user) return refused('We know no account with this phone number.');
      const fault = faultOfCode(call.world, call.tenant, username, verifyToken);
      if (fault) return refused(fault);
      user.phoneVerified = true;
      return signIn(call, user);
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
    answer(call) {
      const {
        name,
        phone_number: phone,
        dial_code: dialCode,
        country_code: country,
        email,
        password,
      } = call.body;
      if (email && userBy(call.world, call.tenant, byEmail(email)))
        return refused('This e-mail address has an account already. Please log in.');
      if (phone && userBy(call.world, call.tenant, byPhone(phone, dialCode)))
        return refused('This phone number has an account already. Please log in.');
      return signIn(
        call,
        openAccount(call.world, call.tenant, email || phone, {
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
    answer(call) {
      const {name, email = '', auth_id: id} = call.body;
      const account = `${call.params.provider}-${subjectOf(String(id))}`;
      const known = userBy(call.world, call.tenant, user => user.account === account || byEmail(email)(user));
      return signIn(
        call,
        known ??
          openAccount(call.world, call.tenant, account, {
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
    signedIn: true,
    body: z.discriminatedUnion('type', [
      z.strictObject({type: z.literal('email'), email: z.string()}),
      z.strictObject({type: z.literal('phone'), phone_number: z.string(), dial_code: callingCode}),
    ]),
    answer({world, tenant, user, body}) {
      // What was corrected on the way to the code is what gets verified.
      if (body.type === 'email') {
        if (!isEmail(body.email)) return refused('Please enter a valid e-mail address.');
        Object.assign(user!, {email: body.email, emailVerified: false});
        sendCode(world, tenant, body.email);
        return done(undefined, `We have sent a code to ${body.email}.`);
      }
      if (!/^\d{5,15}$/.test(body.phone_number)) return refused('Please enter a valid phone number.');
      Object.assign(user!, {phone: body.phone_number, dialCode: body.dial_code, phoneVerified: false});
      sendCode(world, tenant, body.phone_number);
      return done(undefined, `We have sent a code to +${body.dial_code} ${body.phone_number}.`);
    },
  }),

  route({
    method: 'POST',
    path: '/auth/verifyAccount',
    headers: 'code',
    signedIn: true,
    body: z.discriminatedUnion('type', [
      z.strictObject({type: z.literal('email'), otp: z.string()}),
      z.strictObject({type: z.literal('phone'), otp: z.string(), phone_number: z.string()}),
    ]),
    answer({world, tenant, user, body}) {
      const to = body.type === 'email' ? user!.email : body.phone_number;
      const fault = faultOfCode(world, tenant, to, body.otp);
      if (fault) return refused(fault);
      if (body.type === 'email') user!.emailVerified = true;
      else Object.assign(user!, {phone: to, phoneVerified: true});
      return done(userRecord(tenant, user!), 'Thank you, that is verified.');
    },
  }),

  route({
    method: 'POST',
    path: '/auth/forgotPassword',
    headers: 'code',
    body: z.strictObject({email: z.string()}),
    answer({world, tenant, body}) {
      const user = userBy(world, tenant, byEmail(body.email));
      if (!user) return refused('We know no account with this e-mail address.');
      sendCode(world, tenant, user.email);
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
    answer({world, tenant, body}) {
      const user = userBy(world, tenant, byEmail(body.email));
      if (!user) return refused('We know no account with this e-mail address.');
      const fault = faultOfCode(world, tenant, user.email, body.otp);
      if (fault) return refused(fault);
      if (body.new_password !== body.confirm_password) return refused('The two passwords differ.');
      user.password = body.new_password;
      return {
        status: 'Success',
        success: 'Your password is changed. Please log in.',
        message: 'Your password is changed. Please log in.',
      };
    },
  }),
];

type SignIn = Call<{fcm_token: string}>;

function signInByPassword(call: SignIn, email: string, password: string): Envelope {
  const user = userBy(call.world, call.tenant, byEmail(email));
  if (!user || user.password !== password) return refused('E-mail address or password is not right.');
  return signIn(call, user);
}

function signIn(call: SignIn, user: User): Envelope {
  const {world, tenant, device, body} = call;
  user.pushToken = body.fcm_token;
  const asks = tenant.preferences;
  if (asks.verify_email && !user.emailVerified && user.email) sendCode(world, tenant, user.email);
  if (asks.verify_phone && !user.phoneVerified && user.phone) sendCode(world, tenant, user.phone);
  adoptCart(world, tenant, device, user);
  return done(userRecord(tenant, user));
}

function userRecord(tenant: Call['tenant'], user: User) {
  return {
    auth_token: tokenOf(user),
    name: user.name,
    email: user.email,
    phone_number: user.phone,
    dial_code: user.dialCode,
    cca2: user.country,
    source: user.picture,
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

const referralCode = (user: User) => `${(user.name || 'FRIEND').split(' ')[0]!.toUpperCase()}${user.id}`;
