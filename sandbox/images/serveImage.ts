/*
 * Answers picture requests: the address is parsed and a size chosen, then the WebP bytes come from
 * memory, else from a disk file, else from rendering. SVG requests skip both caches. Requests for
 * one key share a single promise, so a process loads or renders each picture once. An undefined
 * result, for a path that cannot be drawn, is kept in memory as well and answered with 404.
 */
import {createHash} from 'node:crypto';
import {mkdir, readFile, rename, writeFile} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {isPoster} from '../db/posters';
import {hasIcon} from './icons';
import {renderPoster} from './posters';
import {singleIcon, isTone, scenes} from './scenes';

const MAX_PIXELS = 2400;
/** Increment when the rendering changes, to invalidate the disk cache. */
const CACHE_VERSION = 2;
const cacheDir = join(tmpdir(), `sandbox-images-${CACHE_VERSION}`);
const memoryCache = new Map<string, Promise<Uint8Array<ArrayBuffer> | undefined>>();

type Size = {width: number; height: number};

/** Width divided by height. The images of all other kinds are square. */
const PROPORTIONS: Record<string, number | undefined> = {plate: 4 / 3, thing: 4 / 3, shop: 2};

/** Returns the size of an image that keeps its own proportions. Posters exist as landscape and as portrait. */
function fitInto({width, height}: Size, path: string): Size {
  // A square box of 300 gives a plate of 300 by 225 and a poster of 200 by 300, since a poster
  // counts as landscape only when the box is wider than high.
  const [kind = ''] = path.split('/');
  const proportions = kind === 'poster' ? (width > height ? 9 / 4 : 2 / 3) : (PROPORTIONS[kind] ?? 1);
  return {
    width: Math.round(Math.min(width, height * proportions)),
    height: Math.round(Math.min(height, width / proportions)),
  };
}

/**
 * Serves `/img/W/H/KIND/ICONS/TONE.webp` in exactly that size, and `/img/fit/…` in the image's own proportions. The same
 * URL always returns the same image.
 */
export async function serveImage(pathname: string): Promise<Response> {
  const [, fit, width, height, path = ''] =
    /^\/img\/(fit\/)?(\d+)\/(\d+)\/(.+)$/.exec(decodeURIComponent(pathname)) ?? [];
  const box = {width: Number(width), height: Number(height)};
  if (!path || !inRange(box.width) || !inRange(box.height)) return new Response(null, {status: 404});
  const size = fit ? fitInto(box, path) : box;
  if (path === 'broken.webp') return imageResponse('this is no picture', 'image/webp');
  if (path.endsWith('.svg')) {
    // The suffix is changed because renderSvg strips .webp and takes its seed from the path: both
    // formats of a picture then show the same layout.
    const svg = renderSvg(path.replace(/\.svg$/, '.webp'), size);
    return svg ? imageResponse(svg, 'image/svg+xml') : new Response(null, {status: 404});
  }
  // Uses the final size, so a fitted address and an exact one that come to the same size share an
  // entry.
  const key = `${size.width}x${size.height}/${path}`;
  if (!memoryCache.has(key)) memoryCache.set(key, loadOrRender(key, path, size));
  const bytes = await memoryCache.get(key);
  return bytes ? imageResponse(bytes, 'image/webp') : new Response(null, {status: 404});
}

const inRange = (pixels: number) => pixels > 0 && pixels <= MAX_PIXELS;

const imageResponse = (body: string | Uint8Array<ArrayBuffer>, type: string) =>
  new Response(body, {headers: {'content-type': type, 'cache-control': 'public, max-age=86400'}});

async function loadOrRender(
  key: string,
  path: string,
  size: Size,
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const file = join(cacheDir, `${createHash('sha1').update(key).digest('hex')}.webp`);
  const cached = await readFile(file).catch(() => undefined);
  if (cached) return new Uint8Array(cached);
  const bytes = await renderWebp(path, size);
  if (bytes) await writeCacheFile(file, bytes).catch(() => undefined); // the cache is optional
  return bytes;
}

/** Writes atomically, because several sandbox processes share the cache directory. */
async function writeCacheFile(file: string, bytes: Uint8Array) {
  // The process id keeps two processes from writing the same temporary file; within one process
  // the memory cache starts only one load per key.
  const tempFile = `${file}.${process.pid}`;
  await mkdir(cacheDir, {recursive: true});
  await writeFile(tempFile, bytes);
  await rename(tempFile, file);
}

async function renderWebp(path: string, size: Size): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const poster = /^poster\/([\w-]+)\.webp$/.exec(path)?.[1] ?? '';
  if (isPoster(poster)) return new Uint8Array(await renderPoster(poster, size));
  const svg = renderSvg(path, size);
  if (!svg) return undefined;
  const {default: sharp} = await import('sharp');
  return new Uint8Array(await sharp(Buffer.from(svg)).webp({quality: 84}).toBuffer());
}

function renderSvg(path: string, size: Size): string | undefined {
  // An icon's path has two parts, so its suffix is on the name; for other kinds it is on the third
  // part, the tone.
  const [kind = '', names = '', fileName = ''] = path.split('/');
  if (kind === 'icon') {
    const name = names.replace(/\.webp$/, '');
    return hasIcon(name) ? singleIcon(name, size.width, size.height) : undefined;
  }
  const icons = names.split('+');
  const tone = fileName.replace(/\.webp$/, '');
  if (!Object.hasOwn(scenes, kind) || !isTone(tone) || !icons.every(hasIcon)) return undefined;
  return scenes[kind as keyof typeof scenes]({...size, icons, tone, seed: hashString(path)});
}

/**
 * Gives 0 to 9972; the remainder at each step keeps the sum small enough to be exact. For 'ab': 1
 * * 31 + 97 = 128, then 128 * 31 + 98 = 4066.
 */
const hashString = (text: string) =>
  [...text].reduce((sum, char) => (sum * 31 + char.codePointAt(0)!) % 9973, 1);
