import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type CommandResult, quietExpo, run } from './commands.ts';

/**
 * Android permissions that the app uses, each with the hardware that the store derives from it. The store hides the app
 * from devices without this hardware unless the manifest calls it optional.
 */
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

/** Reads the libraries' manifests, too, since Android merges their permissions into the app's. */
function androidFaults(manifest: string, libraries: string[]) {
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

/** Permissions that a page in a web view may ask for, to take a photo or a video or to save a picture. */
const webViewPermissions = ['Camera', 'Microphone', 'PhotoLibraryAdd'];

/** Permissions that the app never asks for, but whose reason the store demands at the upload. */
const storePermissions = ['LocationAlwaysAndWhenInUse'];

const languages = ['ro', 'ru'];

/**
 * An iPhone shows the app's reason for each permission, and ends an app that has none. Libraries bring their own reasons,
 * in English.
 */
const iPhoneFaults = (settings: string, textsIn: (language: string) => string) => [
  ...[...settings.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>[^<]*\$\(PRODUCT_NAME\)/g)].map(
    ([, name]) => `iPhones: ${name} still has a library's text`,
  ),
  ...webViewPermissions
    .filter((reason) => !settings.includes(`<key>NS${reason}UsageDescription</key>`))
    .map((reason) => `iPhones: without a reason for ${reason}, a web page can end the app`),
  ...storePermissions
    .filter((reason) => !settings.includes(`<key>NS${reason}UsageDescription</key>`))
    .map((reason) => `iPhones: the store refuses the app without a reason for ${reason}`),
  ...[...settings.matchAll(/<key>(NS\w+UsageDescription)<\/key>/g)].flatMap(([, name = '']) =>
    languages
      .filter((language) => !textsIn(language).includes(name))
      .map((language) => `iPhones: ${name} has no text in "${language}"`),
  ),
];

/**
 * Generates the phone projects and checks their permissions. Works in a temporary folder, so that a developer's own
 * `android/` and `ios/` aren't overwritten.
 */
export async function checkPhoneProjects(): Promise<CommandResult> {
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
      ...androidFaults(
        read(join(copy, 'android/app/src/main/AndroidManifest.xml')),
        Object.keys(dependencies).map((name) => read(join('node_modules', name, inLibrary))),
      ),
      ...iPhoneFaults(read(join(copy, 'ios/Tavlo/Info.plist')), (language) =>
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
