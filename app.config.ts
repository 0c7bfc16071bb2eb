import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

const siteHost = process.env.EXPO_PUBLIC_SITE_HOST || 'tavlo.example';
const campaignLinks = process.env.EXPO_PUBLIC_DYNAMIC_LINKS_URL;

/** Their addresses open the app instead of the browser. */
const linkedHosts = [siteHost, `m.${siteHost}`, ...(campaignLinks ? [new URL(campaignLinks).host] : [])];

/**
 * What iPhones say when they ask for a permission. They end an app that has no words for it, also when a web page in it
 * keeps a picture or films. The store also refuses an app without words for what a library could ask: the map's could ask
 * for the position at all times.
 */
const reasons = {
  ro: {
    NSCameraUsageDescription: 'Cu camera faceți fotografii pentru anunțuri, mesaje și profil.',
    NSMicrophoneUsageDescription: 'Microfonul înregistrează sunetul când filmați pentru o pagină web.',
    NSPhotoLibraryUsageDescription: 'De aici alegeți fotografii pentru anunțuri, mesaje și profil.',
    NSPhotoLibraryAddUsageDescription: 'Aici se salvează imaginile pe care le păstrați din paginile web.',
    NSLocationWhenInUseUsageDescription: 'Tavlo arată pe hartă locul în care vă aflați.',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'Tavlo arată pe hartă locul în care vă aflați.',
    NSUserTrackingUsageDescription: 'Datele ne ajută să vă arătăm anunțuri și reclame potrivite.',
  },
  ru: {
    NSCameraUsageDescription: 'Камера нужна, чтобы снимать фото для объявлений, сообщений и профиля.',
    NSMicrophoneUsageDescription: 'Микрофон записывает звук, когда вы снимаете видео для веб-страницы.',
    NSPhotoLibraryUsageDescription: 'Отсюда вы выбираете фото для объявлений, сообщений и профиля.',
    NSPhotoLibraryAddUsageDescription: 'Сюда сохраняются картинки, которые вы берёте с веб-страниц.',
    NSLocationWhenInUseUsageDescription: 'Tavlo показывает на карте, где вы находитесь.',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'Tavlo показывает на карте, где вы находитесь.',
    NSUserTrackingUsageDescription: 'Данные помогают показывать вам подходящие объявления и рекламу.',
  },
};

const { SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env;

/** Release builds send their source maps to the error reporter, and fail when nobody is to get them. */
const errorReportPlugins: ExpoConfig['plugins'] = organization
  ? [['@sentry/react-native/expo', { organization, project }]]
  : [];

const config: ExpoConfig = {
  name: 'Tavlo',
  slug: 'tavlo',
  // browsers put a scheme into small letters, and Android tells the two apart
  scheme: ['reactNativeAppTavlo', 'reactnativeapptavlo'],
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  locales: { ro: { ios: reasons.ro }, ru: { ios: reasons.ru } },
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: 'app.tavlo.phone',
    supportsTablet: true,
    buildNumber: '1',
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      ...reasons.ro,
      CFBundleAllowMixedLocalizations: true,
      // saved reports are found in the system's own files
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
    },
    associatedDomains: linkedHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: 'app.tavlo.phone',
    versionCode: 1,
    permissions: ['CALL_PHONE', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
    // libraries ask for them, for what the app doesn't do
    blockedPermissions: [
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    softwareKeyboardLayoutMode: 'pan',
    // Android phones get pushes only with it
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#3B75FF' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkedHosts.flatMap((host) => ['https', 'http'].map((scheme) => ({ scheme, host }))),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png', name: 'Tavlo', lang: 'ro' },
  plugins: [
    'expo-font',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-image',
    'expo-status-bar',
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        backgroundColor: '#FFFFFF',
        dark: { image: './assets/splash.png', backgroundColor: '#1C1C1E' },
      },
    ],
    'expo-image-picker',
    'expo-tracking-transparency',
    // the app's own colour lies under the system's buttons, not a veil
    ['expo-navigation-bar', { enforceContrast: false }],
    // Android takes only the shape of the picture
    [
      'expo-notifications',
      { icon: './assets/notification.png', color: '#3B75FF', defaultChannel: 'default' },
    ],
    'expo-quick-actions',
    '@maplibre/maplibre-react-native',
    ...errorReportPlugins,
  ],
};

/** A permission makes the store hide the app from devices without its hardware, unless it says that it can do without. */
const dispensable = ['telephony', 'camera', 'camera.autofocus', 'location'];

/**
 * Two libraries call their file providers alike, and Android keeps only one of them. The document viewer needs none:
 * without this, web pages might get no photo from the camera.
 */
const unusedProvider = 'com.reactnativedocumentviewer.DocumentViewerFileProvider';

const withLeanManifest = (expoConfig: ExpoConfig) =>
  withAndroidManifest(expoConfig, (project) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(manifest, {
      'uses-feature': dispensable.map((part) => ({
        $: { 'android:name': `android.hardware.${part}`, 'android:required': 'false' },
      })),
    });
    Object.assign(application, {
      provider: [{ $: { 'android:name': unusedProvider, 'tools:node': 'remove' } }],
    });
    return project;
  });

/**
 * Android starts an app that it has ended with what had opened it long ago, a link or a push, and hands over what opens
 * it now before anybody listens. The activity forgets the one and keeps the other.
 */
const changesOfActivity = [
  [
    'class MainActivity : ReactActivity() {\n',
    `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`,
  ],
  [
    'override fun onCreate(savedInstanceState: Bundle?) {\n',
    `    val isFromRecents = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
`,
  ],
] as const;

const withPresentIntent = (expoConfig: ExpoConfig) =>
  withMainActivity(expoConfig, (project) => {
    for (const [place, code] of changesOfActivity) {
      const { contents } = project.modResults;
      // the folder may be there already
      if (contents.includes(code)) continue;
      if (!contents.includes(place)) throw new Error(`The activity has no "${place.trim()}"`);
      project.modResults.contents = contents.replace(place, place + code);
    }
    return project;
  });

export default withPresentIntent(withLeanManifest(config));
