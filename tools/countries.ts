/**
 * Generates the country names in every language of the app, and a sprite sheet of the flags.
 * Run after changing the table in src/domain/place/countries.ts: npx tsx tools/countries.ts
 */
import {copyFileSync, readFileSync, writeFileSync} from 'node:fs';
import {icons} from '@iconify-json/circle-flags/icons.json';
import sharp from 'sharp';

const LANGUAGES = ['en', 'ar', 'es', 'de', 'fr', 'tr', 'sv', 'zh', 'ru', 'pt'];
const COLUMNS = 16;
const FLAG_SIZE = 24;

const table = readFileSync('src/domain/place/countries.ts', 'utf8');
const codes = [...table.matchAll(/\b([A-Z]{2})\d+/g)].map(match => match[1]!);

function namesIn(language: string) {
  const names = new Intl.DisplayNames(language, {type: 'region'});
  const {compare} = new Intl.Collator(language);
  return Object.fromEntries(
    codes.map(code => [code, names.of(code)!] as const).sort(([, a], [, b]) => compare(a, b)),
  );
}
const namesByLanguage = Object.fromEntries(LANGUAGES.map(language => [language, namesIn(language)]));
writeFileSync('src/languages/countryNames.json', `${JSON.stringify(namesByLanguage)}\n`);

// Removes the icon set's circular mask, so that the app can choose the shape.
const flag = (code: string) =>
  icons[code.toLowerCase() as keyof typeof icons].body
    .replace(/<mask.*?<\/mask>/, '')
    .replace(/ mask="[^"]*"/, '');

const cells = codes.map((code, i) => {
  const [x, y] = [(i % COLUMNS) * 512, Math.floor(i / COLUMNS) * 512];
  return `<svg x="${x}" y="${y}" width="512" height="512" viewBox="0 0 512 512">${flag(code)}</svg>`;
});
const rows = Math.ceil(codes.length / COLUMNS);
const sheet = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${COLUMNS * 512} ${rows * 512}" width="${COLUMNS * FLAG_SIZE}" height="${rows * FLAG_SIZE}">${cells.join('')}</svg>`;

async function writeSpriteSheet() {
  for (const density of [2, 3]) {
    await sharp(Buffer.from(sheet), {density: 72 * density})
      .png({palette: true, colours: 128, effort: 10})
      .toFile(`src/assets/flags@${density}x.png`);
  }
  copyFileSync('src/assets/flags@3x.png', 'src/assets/flags@3x.web.png'); // see pictures/webAssetPlugin.js
}

void writeSpriteSheet();
