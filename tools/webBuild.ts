import { quietExpo, run } from './commands.ts';

/** Set BUILD_FOLDER when several builds or checks run in one clone at the same time. */
export const buildFolder = process.env.BUILD_FOLDER ?? 'dist';

export const webBuildFolder = `${buildFolder}/web`;

/** Makes the production web build for the journeys and the preview. */
export const buildWeb = () =>
  run('expo', ['export', '--platform', 'web', '--output-dir', webBuildFolder], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
