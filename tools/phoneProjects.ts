import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Finished, quietExpo, run } from './commands.ts';

/** Android's permissions that the app has a use for, each with the hardware that the store takes for needed. */
const usedPermissions: Record<string, string[]> = {
  ACCESS_COARSE_LOCATION: ['location'],
  ACCESS_FINE_LOCATION: ['location'],
  ACCESS_NETWORK_STATE: [],
  CALL_PHONE: ['telephony'],
  CAMERA: ['camera', 'camera.autofocus'],
  INTERNET: [],
  POST_NOTIFICATIONS: [],
  // before Android 13, for photos
  READ_EXTERNAL_STORAGE: [],
  WRITE_EXTERNAL_STORAGE: [],
  VIBRATE: [],
};

const read = (file: string) => (existsSync(file) ? readFileSync(file, 'utf8') : '');

const permissionsIn = (manifest: string) =>
  [...manifest.matchAll(/<uses-permission\s[^>]*>/g)].map(([tag]) => ({
    name: /android:name="([^"]+)"/.exec(tag)?.[1]?.replace('android.permission.', '') ?? tag,
    isRemoved: tag.includes('tools:node="remove"'),
  }));

/** What Android merges from the app's manifest and its libraries' own. */
function excessOnAndroid(manifest: string, libraries: string[]) {
  const own = permissionsIn(manifest);
  const removed = own.filter(({ isRemoved }) => isRemoved).map(({ name }) => name);
  const asked = new Set([...own, ...libraries.flatMap(permissionsIn)].map(({ name }) => name));
  return [...asked]
    .filter((name) => !removed.includes(name))
    .flatMap((name) => {
      const hardware = usedPermissions[name];
      if (!hardware) return [`Android: nothing uses the permission ${name}`];
      return hardware
        .filter((part) => !manifest.includes(`"android.hardware.${part}" android:required="false"`))
        .map((part) => `Android: ${name} hides the app from devices without ${part}`);
    });
}

/** What any web page may lead to: a photo or a video for it, a picture that is kept. */
const reasonsForPages = ['Camera', 'Microphone', 'PhotoLibraryAdd'];

/** Needed for the upload, though the app never asks for it. */
const reasonsForStore = ['LocationAlwaysAndWhenInUse'];

const languages = ['ro', 'ru'];

/** Libraries bring English reasons for what they could do, and a missing one ends the app. */
const wrongOnIPhones = (settings: string, textsIn: (language: string) => string) => [
  ...[...settings.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>[^<]*\$\(PRODUCT_NAME\)/g)].map(
    ([, name]) => `iPhones: ${name} is a library's own text`,
  ),
  ...reasonsForPages
    .filter((reason) => !settings.includes(`<key>NS${reason}UsageDescription</key>`))
    .map((reason) => `iPhones: a web page can end the app, which gives no reason for ${reason}`),
  ...reasonsForStore
    .filter((reason) => !settings.includes(`<key>NS${reason}UsageDescription</key>`))
    .map((reason) => `iPhones: the store refuses the app, which gives no reason for ${reason}`),
  ...[...settings.matchAll(/<key>(NS\w+UsageDescription)<\/key>/g)].flatMap(([, name = '']) =>
    languages
      .filter((language) => !textsIn(language).includes(name))
      .map((language) => `iPhones: ${name} has no words in the language ${language}`),
  ),
];

/**
 * Generates the phone projects, and reads what they ask for. In a copy, so that a developer's own `android/` and `ios/`
 * stay as they are.
 */
export async function checkPhoneProjects(): Promise<Finished> {
  const copy = mkdtempSync(join(tmpdir(), 'tavlo-phones-'));
  try {
    for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'babel.config.js', 'assets'])
      cpSync(name, join(copy, name), { recursive: true });
    symlinkSync(join(process.cwd(), 'node_modules'), join(copy, 'node_modules'), 'dir');
    const result = await run('expo', ['prebuild', copy, '--no-install', '--platform', 'all'], {
      ...quietExpo,
      CI: '1',
    });
    const complete = ['android/app/build.gradle', 'ios/Podfile'].every((file) =>
      existsSync(join(copy, file)),
    );

    const inLibrary = 'android/src/main/AndroidManifest.xml';
    const { dependencies } = JSON.parse(read('package.json'));
    const faults = [
      ...excessOnAndroid(
        read(join(copy, 'android/app/src/main/AndroidManifest.xml')),
        Object.keys(dependencies).map((name) => read(join('node_modules', name, inLibrary))),
      ),
      ...wrongOnIPhones(read(join(copy, 'ios/Tavlo/Info.plist')), (language) =>
        read(join(copy, `ios/Tavlo/Supporting/${language}.lproj/InfoPlist.strings`)),
      ),
    ];
    return {
      ...result,
      ok: result.ok && complete && !faults.length,
      output: [result.output, ...faults].join('\n'),
    };
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}
