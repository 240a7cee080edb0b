import {z} from 'zod';
import {done, refused, route} from '../engine/route';
import {byEmail, userBy} from '../world/accounts';
import {keepUpload} from '../world/uploads';

export const accountRoutes = [
  route({
    method: 'POST',
    path: '/update/profile',
    headers: 'code',
    signedIn: true,
    body: z.strictObject({
      name: z.string(),
      email: z.string(),
      phone_number: z.string().regex(/^\d*$/),
      country_code: z.string().length(2),
      callingCode: z.union([z.string(), z.number()]).transform(String),
    }),
    answer({world, tenant, user, body}) {
      const other = userBy(world, tenant, byEmail(body.email));
      if (other && other !== user) return refused('This e-mail address belongs to another account.');
      const dialCode = body.callingCode || user!.dialCode;
      Object.assign(user!, {
        name: body.name,
        email: body.email,
        phone: body.phone_number,
        country: body.country_code,
        dialCode,
      });
      return done(
        {
          name: body.name,
          email: body.email,
          phone_number: body.phone_number,
          cca2: body.country_code,
          callingCode: dialCode,
        },
        'Your profile is saved.',
      );
    },
  }),

  route({
    method: 'POST',
    path: '/changePassword',
    headers: 'code',
    signedIn: true,
    body: z.strictObject({
      current_password: z.string(),
      new_password: z.string(),
      confirm_password: z.string(),
    }),
    answer({user, body}) {
      if (body.current_password !== user!.password) return refused('Your current password is not right.');
      if (body.new_password !== body.confirm_password) return refused('The two new passwords differ.');
      user!.password = body.new_password;
      return done(undefined, 'Your password is changed.');
    },
  }),

  route({
    method: 'POST',
    path: '/update/image',
    headers: 'code',
    signedIn: true,
    body: z.strictObject({type: z.literal('jpg'), avatar: z.base64()}),
    answer({world, user, body}) {
      const bytes = Uint8Array.from(atob(body.avatar), letter => letter.charCodeAt(0));
      user!.picture = keepUpload(world.uploads, {bytes, type: pictureType(bytes)});
      return done(user!.picture, 'Your picture is saved.');
    },
  }),

  route({
    method: 'POST',
    path: '/contact-us',
    headers: 'code',
    body: z.strictObject({
      name: z.string().min(1),
      email: z.string().min(1),
      phone_number: z.string().regex(/^\+\d+$/),
      message: z.string().min(1),
      callingCode: z.union([z.string(), z.number()]),
    }),
    answer: () => done(undefined, 'Thank you for your message. We will answer within a day.'),
  }),

  route({
    method: 'POST',
    path: '/send/referralcode',
    headers: 'code',
    signedIn: true,
    body: z.strictObject({email: z.string()}),
    answer: ({body}) =>
      body.email.includes('@')
        ? done(undefined, `Your invitation is on its way to ${body.email}.`)
        : refused('Please enter a valid e-mail address.'),
  }),

  route({
    method: 'POST',
    path: '/upload-image-pickup',
    headers: 'base',
    body: z.strictObject({upload_photo: z.file()}),
    async answer({world, body}) {
      const bytes = new Uint8Array(await body.upload_photo.arrayBuffer());
      return {...done(), image: keepUpload(world.uploads, {bytes, type: pictureType(bytes)})};
    },
  }),

  route({
    method: 'GET',
    path: '/uploads/:width/:height/:name',
    headers: 'none',
    answer({world, params}) {
      const upload = world.uploads.get(params.name!);
      if (!upload) return new Response(null, {status: 404});
      return new Response(upload.bytes, {
        headers: {'content-type': upload.type, 'cache-control': 'max-age=3600'},
      });
    },
  }),
];

/** Told by the first bytes: browsers send PNG data under any name. */
const pictureType = (bytes: Uint8Array) => (bytes[0] === 0x89 ? 'image/png' : 'image/jpeg');
