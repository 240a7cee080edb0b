/*
 * Serves the CMS pages and takes in vendor and driver sign-ups. The page routes read the shared
 * `pages` array and return it as a short list, as the detail of one page or as bare HTML. Both
 * sign-up routes validate a fixed set of form fields plus one optional part per document, then
 * pass the parsed body to saveApplication. That function checks the required documents, saves the
 * files and only then adds the application to the database.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {success, failure, route} from '../engine/route';
import {driverDocuments, pageResponse, pages, vendorDocuments} from '../db/pages';
import type {Application, Database} from '../db/types';
import {saveFile} from '../db/uploads';

const flag = z.enum(['0', '1']);
const file = z.instanceof(Blob);

type Documents = typeof vendorDocuments;

/**
 * Keyed by a document's file_type. A new type in the document lists needs an entry here, because
 * documentParts calls optional() on whatever it finds under that key.
 */
const documentSchemas = {
  Text: z.string(),
  Image: z.file().mime(['image/jpeg', 'image/png']),
  Pdf: z.file().mime('application/pdf'),
};

/**
 * Required documents are optional here as well, so a missing one gets past the schema and
 * saveApplication can answer with a message that names it.
 */
const documentParts = (documents: Documents) =>
  Object.fromEntries(
    documents.map(({primary, file_type}) => [primary.slug, documentSchemas[file_type].optional()]),
  );

/** Stores a sign-up with its files, unless a required document is missing. */
async function saveApplication(db: Database, kind: Application['kind'], body: Record<string, unknown>) {
  const documents = kind === 'vendor' ? vendorDocuments : driverDocuments;
  // An empty string counts as missing too. The check runs before any file is saved, so a sign-up
  // refused here leaves no uploads behind.
  const missing = documents.find(({is_required, primary}) => is_required && !body[primary.slug]);
  if (missing) return failure(`${missing.name} is required.`);
  const application: Application = {kind, fields: {}, files: {}};
  for (const [name, value] of Object.entries(body)) {
    if (value instanceof Blob) application.files[name] = await saveFile(db.uploads, value);
    else application.fields[name] = value;
  }
  // Reached only when each file has been saved; if a save throws, no application is added.
  db.applications.push(application);
  return success(undefined, 'Thank you! We call you back within two working days.');
}

export const contentRoutes = [
  route({
    method: 'GET',
    path: '/cms/page/list',
    headers: 'base',
    handler: () => success(pages.map(({id, slug, title}) => ({id, slug, title}))),
  }),
  route({
    method: 'POST',
    path: '/cms/page/detail',
    headers: 'base',
    body: z.strictObject({page_id: numeric}),
    handler: ({body}) => {
      const page = pages.find(p => p.id === body.page_id);
      // An unknown id is thrown as an invalid request, whereas the web view route below answers an
      // unknown slug with a plain 404.
      if (!page) throw new InvalidRequestError(`there is no page ${body.page_id}`);
      return success(pageResponse(page));
    },
  }),
  // The page that a form's terms link opens in a web view.
  route({
    method: 'GET',
    path: '/pages/:slug',
    headers: 'none',
    handler: ({params}) => {
      const page = pages.find(p => p.slug === params.slug);
      if (!page) return new Response('There is no such page.', {status: 404});
      // The description is inserted as it is, so markup in it takes effect.
      const html = `<!doctype html><meta name="viewport" content="width=device-width"><title>${page.title}</title><body style="font:16px/1.5 system-ui;margin:24px;max-width:40em">${page.description}`;
      return new Response(html, {headers: {'content-type': 'text/html; charset=utf-8'}});
    },
  }),
  route({
    method: 'POST',
    path: '/vendor/register',
    headers: 'device',
    body: z.strictObject({
      full_name: z.string(),
      email: z.string(),
      phone_number: z.string(),
      title: z.string(),
      dialCode: z.string(),
      password: z.string(),
      confirm_password: z.string(),
      name: z.string(),
      vendor_description: z.string(),
      address: z.string(),
      website: z.string(),
      countryData: z.string(),
      delivery: flag,
      dine_in: flag,
      takeaway: flag,
      check_conditions: flag,
      upload_logo: file.optional(),
      upload_banner: file.optional(),
      ...documentParts(vendorDocuments),
    }),
    handler: ({db, body}) => {
      // The schema accepts empty strings, so blank names are caught here. The checks run from top
      // to bottom, and the first that fails decides the message.
      if (!body.full_name.trim() || !body.name.trim())
        return failure('Please tell us your name and the name of your shop.');
      if (!/^\S+@\S+\.\S+$/.test(body.email)) return failure('Please enter a valid email.');
      if (body.password.length < 6 || body.password !== body.confirm_password)
        return failure('The passwords must be the same and at least 6 characters long.');
      if (body.check_conditions !== '1') return failure('Please accept the terms and conditions.');
      return saveApplication(db, 'vendor', body);
    },
  }),
  route({
    method: 'POST',
    path: '/driver/register',
    headers: 'device',
    body: z.strictObject({
      name: z.string().min(1),
      phone_number: z.string().regex(/^\d+$/),
      dialCode: z.string().regex(/^\d+$/),
      countryData: z.string().length(2),
      type: z.enum(['1', '2']),
      team: z.string(),
      'tags[]': z.array(numeric).optional(),
      transport_details: z.string().min(1),
      uid: z.string().min(1),
      licence_plate: z.string().min(1),
      color: z.string().min(1),
      transport_type: z.string(),
      upload_photo: file.optional(),
      ...documentParts(driverDocuments),
    }),
    // The field rules for drivers are all in the schema, so only the required documents are left
    // to check.
    handler: ({db, body}) => saveApplication(db, 'driver', body),
  }),
];
