/*
 * Turns a picture's address into a response. pictureAnswer parses the address and checks the size,
 * draw makes SVG text from the path, and paint makes WebP bytes from that or from a poster. render
 * looks in the disk folder before it calls paint, and ready holds one promise per key, so that
 * requests arriving together wait for the same drawing. SVG answers are drawn anew each time.
 */
import {createHash} from 'node:crypto';
import {mkdir, readFile, rename, writeFile} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {isPoster} from '../world/posters';
import {hasIcon} from './icons';
import {drawPoster} from './posters';
import {alone, isTone, scenes} from './scenes';

const LARGEST = 2400;
/** Raise it when pictures are drawn differently: it parts the files of both ways. */
const WAY = 1;
const folder = join(tmpdir(), `sandbox-pictures-${WAY}`);
const ready = new Map<string, Promise<Uint8Array<ArrayBuffer> | undefined>>();

/** A picture by its address: `/img/W/H/KIND/ICONS/TONE.webp`. The same address gives the same picture. */
export async function pictureAnswer(address: string): Promise<Response> {
  // An address that does not match leaves path empty, and a width or height of 0 fails inRange;
  // both end in 404.
  const [, width = '', height = '', path = ''] =
    /^\/img\/(\d+)\/(\d+)\/(.+)$/.exec(decodeURIComponent(address)) ?? [];
  const size = {width: Number(width), height: Number(height)};
  if (!path || !inRange(size.width) || !inRange(size.height)) return new Response(null, {status: 404});
  // Sends text under a picture's type, so that a client meets an image it cannot decode.
  if (path === 'broken.webp') return picture('this is no picture', 'image/webp');
  if (path.endsWith('.svg')) {
    const drawing = draw(path.replace(/\.svg$/, '.webp'), size);
    return drawing ? picture(drawing, 'image/svg+xml') : new Response(null, {status: 404});
  }
  const key = `${width}x${height}/${path}`;
  // The promise is stored before it settles; awaiting it first would let a second request start
  // the same drawing.
  if (!ready.has(key)) ready.set(key, render(key, path, size));
  const bytes = await ready.get(key);
  return bytes ? picture(bytes, 'image/webp') : new Response(null, {status: 404});
}

const inRange = (pixels: number) => pixels > 0 && pixels <= LARGEST;

const picture = (body: string | Uint8Array<ArrayBuffer>, type: string) =>
  new Response(body, {headers: {'content-type': type, 'cache-control': 'public, max-age=86400'}});

async function render(
  key: string,
  path: string,
  size: {width: number; height: number},
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  // Hashing gives a flat file name of fixed length, although the key contains slashes.
  const file = join(folder, `${createHash('sha1').update(key).digest('hex')}.webp`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return new Uint8Array(kept);
  const bytes = await paint(path, size);
  if (bytes) await keep(file, bytes).catch(() => undefined); // the next start draws it again
  return bytes;
}

/** Several sandboxes share the folder: a file appears there only when it is whole. */
async function keep(file: string, bytes: Uint8Array) {
  // Named after the process, so that two sandboxes do not write to one draft; it lies in the same
  // folder, so that rename can put the whole file in place in one step.
  const draft = `${file}.${process.pid}`;
  await mkdir(folder, {recursive: true});
  await writeFile(draft, bytes);
  await rename(draft, file);
}

async function paint(
  path: string,
  size: {width: number; height: number},
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const poster = /^poster\/([\w-]+)\.webp$/.exec(path)?.[1] ?? '';
  if (isPoster(poster)) return new Uint8Array(await drawPoster(poster, size));
  const drawing = draw(path, size);
  if (!drawing) return undefined;
  const {default: sharp} = await import('sharp');
  return new Uint8Array(await sharp(Buffer.from(drawing)).webp({quality: 84}).toBuffer());
}

function draw(path: string, size: {width: number; height: number}): string | undefined {
  const [kind = '', names = '', end = ''] = path.split('/');
  if (kind === 'icon') {
    const name = names.replace(/\.webp$/, '');
    return hasIcon(name) ? alone(name, size.width, size.height) : undefined;
  }
  const icons = names.split('+');
  const tone = end.replace(/\.webp$/, '');
  // All three parts are checked before the lookup, because the scenes read the first icon and the
  // tone's shades without a test. Object.hasOwn refuses inherited names such as 'constructor'.
  if (!Object.hasOwn(scenes, kind) || !isTone(tone) || !icons.every(hasIcon)) return undefined;
  return scenes[kind as keyof typeof scenes]({...size, icons, tone, seed: seedOf(path)});
}

const seedOf = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.codePointAt(0)!) % 9973, 1);
