import {run} from './run.mjs';

/** The browser app as the sandbox serves it. */
export const buildWeb = () =>
  run('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], {quiet: true, env: {CI: '1'}});
