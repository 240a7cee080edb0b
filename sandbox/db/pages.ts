/*
 * Holds the text of the CMS pages and builds the response for one of them. The number in
 * type_of_form links a page to its form: pageResponse uses it to choose which registration
 * documents to send along. The page texts are HTML strings, put together once when the module
 * loads.
 */
import {generatedImage, iconRef, ORIGIN, imageUrl} from './imageRef';

/**
 * type_of_form is 0 for a page that only shows text, 1 for one that asks for the vendor documents
 * and 2 for one that asks for the driver documents.
 */
type Page = {id: number; slug: string; title: string; description: string; type_of_form: 0 | 1 | 2};

/**
 * Items are inserted without escaping, so any markup in them takes effect.
 */
const list = (...items: string[]) => `<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>`;

/** CMS pages, shared by all tenants. The app requests pages 1 and 2 by id. */
export const pages: readonly Page[] = [
  {
    id: 1,
    slug: 'privacy-policy',
    title: 'Privacy Policy',
    type_of_form: 0,
    description: `<h2>What we keep</h2><p>Your name, your addresses and what you ordered, because without them nothing would arrive.</p>
      <h2>What we do not do</h2>${list('We sell nothing about you.', 'We read no messages between you and a driver.', 'We forget an account 30 days after you close it.')}
      <p>Questions? Write to <a href="mailto:privacy@orders.example">privacy@orders.example</a>.</p>`,
  },
  {
    id: 2,
    slug: 'terms-conditions',
    title: 'Terms of Conditions',
    type_of_form: 0,
    description: `<h2>Ordering</h2><p>An order is binding once the shop has accepted it. Until then you can cancel it without giving a reason.</p>
      <h2>Paying</h2><p>You pay what the bill shows. A tip goes to the person who brings your order, <b>all of it</b>.</p>
      <h2>If something is wrong</h2><p>Tell us within 24 hours and we make it good: again, or with your money back.</p>`,
  },
  {
    id: 3,
    slug: 'about-us',
    title: 'About us',
    type_of_form: 0,
    description: `<p>We began with one bicycle and eleven shops. Today more than thirty kitchens, bakeries and workshops of Limmatstadt are on board.</p>
      <p><img src="${imageUrl(generatedImage('shop', 'bicycle bread red-apple', 'leaf'), 800, 400)}" alt="A bicycle with groceries"></p><p>We still know all of them by name.</p>`,
  },
  {
    id: 4,
    slug: 'sell-with-us',
    title: 'Sell with us',
    type_of_form: 1,
    description:
      '<h2>Open your shop here</h2><p>Tell us what you make. We call you back within two working days.</p>',
  },
  {
    id: 5,
    slug: 'drive-with-us',
    title: 'Drive with us',
    type_of_form: 2,
    description:
      '<h2>Your roads, your hours</h2><p>By bicycle, scooter or van: fill in the form and pick up your bag on Monday.</p>',
  },
];

/**
 * The slug is derived from the name, so renaming a document changes its slug too: "Photo of the
 * shop" becomes "photo_of_the_shop". replaceAll matters here, as replace with a string would
 * change only the first space.
 */
const registrationDocument = (
  id: number,
  name: string,
  file_type: 'Pdf' | 'Image' | 'Text',
  is_required: 0 | 1,
) => ({
  id,
  name,
  file_type,
  is_required,
  primary: {name, slug: name.toLowerCase().replaceAll(' ', '_')},
});

/**
 * These ids and those of the driver documents do not overlap, so an id identifies a document
 * across both lists.
 */
export const vendorDocuments = [
  registrationDocument(1, 'Trade licence', 'Pdf', 1),
  registrationDocument(2, 'Photo of the shop', 'Image', 0),
  registrationDocument(3, 'Tax number', 'Text', 1),
];

export const driverDocuments = [
  registrationDocument(11, 'Driving licence', 'Image', 1),
  registrationDocument(12, 'Insurance', 'Pdf', 0),
  registrationDocument(13, 'Languages you speak', 'Text', 0),
];

/**
 * Both document lists are present in each response, and the one that does not apply is empty: page
 * 4 has three vendor documents and no driver documents. Tags, teams and transport types are the
 * same for all pages. Their ids come from the position in the array, so add new entries at the end
 * to keep the existing ids.
 */
export const pageResponse = ({id, title, description, type_of_form}: Page) => ({
  id,
  page_detail: {id, primary: {title, description, type_of_form}},
  vendor_registration_documents: type_of_form === 1 ? vendorDocuments : [],
  driver_registration_documents: type_of_form === 2 ? driverDocuments : [],
  tags: ['Groceries', 'Hot food', 'Heavy things', 'Nights', 'Weekends'].map((name, i) => ({id: i + 1, name})),
  teams: ['Old Town', 'Lakeside', 'Harbour'].map((name, i) => ({id: i + 1, name})),
  transport_types: ['bicycle', 'motor-scooter', 'automobile', 'delivery-truck'].map((icon, i) => ({
    id: i + 1,
    image: imageUrl(iconRef(icon), 160),
  })),
  terms_and_conditions: `${ORIGIN}/pages/terms-conditions`,
});
