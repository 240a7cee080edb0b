// Browsers fetch the player of the vector animations beside the app, never from a public host.
import {copyFileSync, mkdirSync} from 'node:fs';
import {createRequire} from 'node:module';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

const require = createRequire(import.meta.url);
const library = dirname(require.resolve('@lottiefiles/dotlottie-web'));
const served = join(dirname(fileURLToPath(import.meta.url)), '../public');

mkdirSync(served, {recursive: true});
copyFileSync(join(library, 'dotlottie-player.wasm'), join(served, 'dotlottie-player.wasm'));
