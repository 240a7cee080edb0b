/** Draws every picture and animation of the app again: `npm run pictures`. */
import {copyFileSync, mkdirSync, readdirSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {fileURLToPath} from 'node:url';
import sharp from 'sharp';
import {writeAnimations} from './animations';
import {toSvg, type Drawing} from './drawing';
import {icons} from './icons';
import {illustrations, placeholders} from './illustrations';
import {tenantPictures} from './mark';

const root = path.join(path.dirname(fileURLToPath(import.meta.url)), '../..');
const images = path.join(root, 'src/assets/images');
const tenant = path.join(root, 'config/example');
/**
 * A string in place of a drawing names another entry whose picture is shared.
 */
const table = {...icons, ...illustrations};

async function write(file: string, drawing: Drawing, density: number) {
  // A palette makes flat pictures a third as large and nobody sees it. Only gradients need all colours.
  const palette = !drawing.svg.includes('Gradient');
  // Without dithering, flat areas stay free of speckles.
  const png = palette ? {palette, quality: 95, dither: 0, effort: 10} : {compressionLevel: 9};
  await sharp(Buffer.from(toSvg(drawing, density)))
    .png(png)
    .toFile(file);
}

async function drawAll() {
  mkdirSync(images, {recursive: true});
  // The folder itself stays: a running bundler would lose sight of it.
  for (const old of readdirSync(images)) rmSync(path.join(images, old));
  // Unlike the image folder, this one isn't emptied, so other files in it survive.
  mkdirSync(tenant, {recursive: true});
  for (const [name, drawing] of Object.entries({...table, ...placeholders})) {
    // A shared picture gets no file of its own, as its getter points to the other entry's file.
    if (typeof drawing === 'string') continue;
    // The density enlarges the SVG before it is turned into pixels, so the larger files gain
    // detail. A 24-point icon becomes 24, 48 and 72 pixels wide.
    await write(path.join(images, `${name}.png`), drawing, 1);
    await write(path.join(images, `${name}@2x.png`), drawing, 2);
    await write(path.join(images, `${name}@3x.png`), drawing, 3);
    copyFileSync(path.join(images, `${name}@3x.png`), path.join(images, `${name}@3x.web.png`)); // see sharpInBrowsers.js
  }
  for (const [name, drawing] of Object.entries(tenantPictures)) {
    await write(path.join(tenant, `${name}.png`), drawing, 1);
  }
}

/**
 * Sharing goes one step only. If a names b and b names c, no file is written for b, so the getter
 * for a would require a missing picture. The error stops that here. Names are looked up in
 * `table`, also for placeholders.
 */
function getter([name, drawing]: [string, Drawing | string]): string {
  const file = typeof drawing === 'string' ? drawing : name;
  if (typeof table[file] === 'string')
    throw new Error(`"${name}" shares "${file}", which has no picture itself`);
  // The path is written out in full because the bundler must find it without running the code.
  return `  get ${name}(): Picture {\n    return require('../assets/images/${file}.png');\n  },`;
}

function imageMap(): string {
  return `// Written by tools/pictures/draw.ts: change the tables there and run \`npm run pictures\`.
import type {ImageRequireSource} from 'react-native';

export type Picture = ImageRequireSource;

/** Getters, so that a picture is looked up when it is first shown and not when the app starts. */
export const ImageMap = {
${Object.entries(table).map(getter).join('\n')}
};

/** Stand-ins for what a record lacks. Packaged: they show offline and tell no outside host who looks. */
export const PlaceholderImages = {
${Object.entries(placeholders).map(getter).join('\n')}
};
`;
}

// The image map and the animations wait until every picture is drawn. If one fails, the old
// `images.ts` stays, although the image folder has already been emptied.
drawAll().then(() => {
  writeFileSync(path.join(root, 'src/theme/images.ts'), imageMap());
  writeAnimations();
});
