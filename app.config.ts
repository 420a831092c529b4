import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAndroidStyles,
  withEntitlementsPlist,
  withMainActivity,
  type ConfigPlugin,
} from 'expo/config-plugins';
import defaultLinkHosts from './platform/buildSettings/linkHosts.json';

/** On phones a face is known by its file's name, which is also its PostScript name. */
const fonts = readdirSync('assets/fonts')
  .filter((file) => /\.(ttf|otf)$/.test(file))
  .map((file) => `./assets/fonts/${file}`);

/** Android stops an app whose background service doesn't say what it is for. */
const withBackgroundService: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = manifest.modResults.manifest.application?.[0];
    const service = {
      'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
      'android:foregroundServiceType': 'dataSync',
      'android:exported': 'false' as const,
    };
    if (application) application.service = [...(application.service ?? []), { $: service }];
    return manifest;
  });

/** Until the first screen Android shows the app's ground, in place of the toolkit's white one. */
const withDarkStart: ConfigPlugin = (config) =>
  withAndroidStyles(config, (styles) => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
      name: 'android:windowBackground',
      value: '@color/activityBackground',
    });
    return styles;
  });

/**
 * Since Android 15 texts break their lines by the outlines of their letters, but the toolkit measures them by their widths:
 * where a letter reaches out of its place, the last word would be lost.
 */
const withMeasuredTexts: ConfigPlugin = (config) =>
  withAndroidStyles(config, (styles) => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return styles;
  });

type Activity = Parameters<Parameters<typeof withMainActivity>[1]>[0];

/** Adds code to the activity that Android starts, `offset` lines below the one that `anchor` finds. */
function addCode({ modResults }: Activity, tag: string, anchor: RegExp, newSrc: string, offset = 0) {
  const options = { src: modResults.contents, newSrc, anchor, offset, tag, comment: '//' };
  modResults.contents = CodeGenerator.mergeContents(options).contents;
}

function addImport({ modResults }: Activity, name: string) {
  modResults.contents = AndroidConfig.CodeMod.addImports(modResults.contents, [name], false);
}

/** The system's bar below the app takes its colour once, at the start, and a phone in light mode would make it white. */
const withDarkBar: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    addCode(
      activity,
      'dark-bar',
      /super\.onCreate\(/,
      '    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_YES)',
    );
    addImport(activity, 'androidx.appcompat.app.AppCompatDelegate');
    return activity;
  });

/** The list of open apps shows no picture of the wallet, which might hold a secret phrase. Android knows this since 13. */
const withoutRecentPicture: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    addCode(
      activity,
      'recent-picture',
      /super\.onCreate\(/,
      '    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)',
      1,
    );
    return activity;
  });

/**
 * Android keeps the link that first started the app, and would hand it over again when the user returns by the list of open
 * apps. A link that is tapped while the app starts is the one that counts.
 */
const withoutOldLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    addCode(
      activity,
      'old-link',
      /super\.onCreate\(/,
      `    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))`,
    );
    addCode(
      activity,
      'new-link',
      /override fun onCreate\(/,
      `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    );
    addImport(activity, 'android.content.Intent');
    return activity;
  });

/**
 * Both systems tell only of those other apps that the project asks about: the companion app, Telegram, and those that
 * open the e-mail addresses and phone numbers of a help page.
 */
const queriedSchemes = ['vaz', 'tg', 'mailto', 'tel'];

const withQueriedSchemes: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const intent = queriedSchemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.modResults.manifest.queries.push({ intent });
    return manifest;
  });

/** iOS lays an app out from right to left, and words its own dialogs, only in the languages that the app declares. */
const languages = ['en', 'ar', 'de', 'en-GB', 'es', 'fr', 'ja', 'pt-BR'];

const faceIDPermission = 'Face ID unlocks your wallet.';

const settings = JSON.parse(process.env.ROZIV_BUILD_SETTINGS ?? '{}');
const linkHosts = Object.values<string>({ ...defaultLinkHosts, ...settings.linkHosts });

/** The servers of the sandbox are on the developer's machine, and speak http. */
const isForSandbox = /^http:/.test(settings.apiHost);

/** Android refuses http unless the app asks for it. */
const withPlainHttp: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['android:usesCleartextTraffic'] = 'true';
    return manifest;
  });

/** Only members of the maker's team can build an app with these rights, even for a simulator. */
const withoutTeamRights: ConfigPlugin = (config) =>
  withEntitlementsPlist(config, (rights) => {
    delete rights.modResults['com.apple.developer.applesignin'];
    delete rights.modResults['com.apple.developer.associated-domains'];
    return rights;
  });

const config: ExpoConfig = {
  name: 'ROZIV Wallet',
  slug: 'roziv-wallet',
  scheme: 'roziv',
  version: '1.0.0',
  icon: './assets/icon/whole.png',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#0A051C',
  ios: {
    bundleIdentifier: 'com.ravovozod.roziv',
    buildNumber: '1',
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    infoPlist: {
      LSApplicationQueriesSchemes: queriedSchemes,
      CFBundleLocalizations: languages,
      // The share sheet offers to save a picture, and iOS ends an app that doesn't say why.
      NSPhotoLibraryAddUsageDescription: 'This keeps the picture that you share among your photos.',
    },
  },
  android: {
    package: 'com.ravovozod.roziv',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/icon/front.png', backgroundColor: '#1D0A45' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
      },
    ],
    // Long operations keep running behind a notification, and keep the phone awake.
    permissions: [
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.FOREGROUND_SERVICE_DATA_SYNC',
      'android.permission.WAKE_LOCK',
    ],
    // The toolkit asks for them, and nothing here needs them.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-camera',
      {
        cameraPermission: 'The camera reads addresses from QR codes.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    ['expo-font', { fonts }],
    ['expo-local-authentication', { faceIDPermission }],
    // Keeps the sealed secrets out of Android's backups: no other phone could open them.
    ['expo-secure-store', { faceIDPermission }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This lets us show you more fitting ads when you watch one to lower a fee.' },
    ],
  ],
  /** Build settings: platform/buildSettings/types.ts tells what they mean, and what is left out has a default. */
  extra: settings,
};

const plugins = [
  withBackgroundService,
  withQueriedSchemes,
  withDarkStart,
  withDarkBar,
  withMeasuredTexts,
  withoutRecentPicture,
  withoutOldLinks,
  ...(isForSandbox ? [withPlainHttp, withoutTeamRights] : []),
];

export default plugins.reduce((made, plugin) => plugin(made), config);
