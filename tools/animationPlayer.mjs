// Copies the Lottie player's WebAssembly into public/, so that browsers load it from the app's origin instead of a CDN.
// The version of dotlottie-web in package.json must be the one that dotlottie-react depends on.
import {copyFileSync, mkdirSync} from 'node:fs';
import {createRequire} from 'node:module';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

const require = createRequire(import.meta.url);
const packageDir = dirname(require.resolve('@lottiefiles/dotlottie-web'));
const publicDir = join(dirname(fileURLToPath(import.meta.url)), '../public');

mkdirSync(publicDir, {recursive: true});
copyFileSync(join(packageDir, 'dotlottie-player.wasm'), join(publicDir, 'dotlottie-player.wasm'));
