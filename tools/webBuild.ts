import { quietExpo, run } from './commands.ts';

export const webBuildFolder = 'dist/web';

/** The production web build, as the journeys and the preview use it. */
export const buildWeb = () =>
  run('expo', ['export', '--platform', 'web', '--output-dir', webBuildFolder], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
