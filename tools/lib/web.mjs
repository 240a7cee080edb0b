import {run} from './run.mjs';

/** Exports the browser app to `dist/`, from where the sandbox serves it. */
export const buildWeb = () =>
  run('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], {quiet: true, env: {CI: '1'}});
