import { quietExpo, run } from './commands.ts';

/** BUILD_FOLDER lets several people on one machine build and check side by side. */
export const buildFolder = process.env.BUILD_FOLDER ?? 'dist';

export const webBuildFolder = `${buildFolder}/web`;

/** The production web build, as the journeys and the preview use it. */
export const buildWeb = () =>
  run('expo', ['export', '--platform', 'web', '--output-dir', webBuildFolder], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
