/*
 * Handles the signed-in user's profile, password and picture, along with contact, invitation and
 * image upload requests. Handlers change the user object in place and answer with an envelope from
 * `success` or `failure`. Pictures go into `db.uploads`, from which the last route serves them
 * again by name. The `!` after `user` relies on `requiresAuth`.
 */
import {z} from 'zod';
import {success, failure, route} from '../engine/route';
import {byEmail, findUser} from '../db/accounts';
import {saveFile, saveUpload} from '../db/uploads';

export const accountRoutes = [
  route({
    method: 'POST',
    path: '/update/profile',
    headers: 'code',
    requiresAuth: true,
    body: z.strictObject({
      /** Left out by some designs for a user who has none. */
      name: z.string().optional(),
      email: z.string().optional(),
      phone_number: z.string().regex(/^\d*$/),
      country_code: z.string().length(2),
      callingCode: z.union([z.string(), z.number()]).transform(String),
    }),
    handler({db, tenant, user, body}) {
      // The defaults apply only to fields left out. An empty string counts as a value and is
      // stored.
      const {name = user!.name, email = user!.email} = body;
      // An omitted or empty address skips the search. Comparing with `user` lets people save their
      // profile without changing their own address.
      const other = body.email && findUser(db, tenant, byEmail(body.email));
      if (other && other !== user) return failure('This e-mail address belongs to another account.');
      // An empty calling code keeps the stored one, hence `||` and not `??`.
      const dialCode = body.callingCode || user!.dialCode;
      // Comes after the check, so a refused request leaves the profile as it was.
      Object.assign(user!, {
        name,
        email,
        phone: body.phone_number,
        country: body.country_code,
        dialCode,
      });
      return success(
        {
          name,
          email,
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
    requiresAuth: true,
    body: z.strictObject({
      current_password: z.string(),
      new_password: z.string(),
      confirm_password: z.string(),
    }),
    // Both checks come before the assignment, so a failure keeps the old password.
    handler({user, body}) {
      if (body.current_password !== user!.password) return failure('Your current password is not right.');
      if (body.new_password !== body.confirm_password) return failure('The two new passwords differ.');
      user!.password = body.new_password;
      return success(undefined, 'Your password is changed.');
    },
  }),

  route({
    method: 'POST',
    path: '/update/image',
    headers: 'code',
    requiresAuth: true,
    body: z.strictObject({type: z.literal('jpg'), avatar: z.base64()}),
    handler({db, user, body}) {
      // `atob` returns one character per byte, with codes from 0 to 255, so the codes are the
      // bytes. The schema has already rejected text that is not base64.
      const bytes = Uint8Array.from(atob(body.avatar), char => char.charCodeAt(0));
      // The type is taken from the bytes, not from `type` in the body, which can only say `jpg`.
      // The saved value is also the reply's data.
      user!.avatar = saveUpload(db.uploads, {bytes, type: detectImageType(bytes)});
      return success(user!.avatar, 'Your picture is saved.');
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
    handler: () => success(undefined, 'Thank you for your message. We will answer within a day.'),
  }),

  route({
    method: 'POST',
    path: '/send/referralcode',
    headers: 'code',
    requiresAuth: true,
    body: z.strictObject({email: z.string()}),
    handler: ({body}) =>
      body.email.includes('@')
        ? success(undefined, `Your invitation is on its way to ${body.email}.`)
        : failure('Please enter a valid e-mail address.'),
  }),

  route({
    method: 'POST',
    path: '/upload-image-pickup',
    headers: 'base',
    body: z.strictObject({upload_photo: z.file()}),
    // `image` sits at the top level of the reply, beside the envelope's own fields and not inside
    // its data.
    handler: async ({db, body}) => ({...success(), image: await saveFile(db.uploads, body.upload_photo)}),
  }),

  route({
    method: 'GET',
    path: '/uploads/:width/:height/:name',
    headers: 'none',
    // Width and height are part of the path but are not used: the stored bytes are returned at
    // their own size.
    handler({db, params}) {
      const upload = db.uploads.get(params.name!);
      // This route answers with a plain `Response`, because its reply is an image and not a JSON
      // envelope.
      if (!upload) return new Response(null, {status: 404});
      return new Response(upload.bytes, {
        headers: {'content-type': upload.type, 'cache-control': 'max-age=3600'},
      });
    },
  }),
];

/** Detects the type from the first byte, because browsers send PNG data under any file name. */
const detectImageType = (bytes: Uint8Array) => (bytes[0] === 0x89 ? 'image/png' : 'image/jpeg');
