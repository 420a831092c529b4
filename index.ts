import 'expo';
import { LogBox } from 'react-native';
import { registerApp } from './platform/appRegistry';
import { attribution } from './platform/attribution';
import { buildSettings } from './platform/buildSettings';
import { crashReporter } from './platform/crashReporter';
import { installFocusRing } from './platform/focusRing';
import { installFonts } from './platform/fonts';
import { installFrameTimes } from './platform/frameTimes';
import { openKeyValueStore } from './platform/keyValueStore';
import { coverRecentPicture } from './platform/screenshots';
import { installTouchScrolling } from './platform/touchScrolling';
import { CodepushInfo } from './src/shared/codepush/codepushInfo';
import './src/shared/codepush/GlobalErrorHandler';

crashReporter.start({
  codeBundleId: CodepushInfo.codeBundleId || undefined,
  onError: (report) => {
    report.metadata.reduxState = { rn: true };
  },
});

attribution.create({
  appToken: buildSettings.attributionToken,
  environment: 'production',
  eventBuffering: true,
  logLevel: 'error',
});

installFrameTimes();
void installFonts();
installFocusRing();
installTouchScrolling();
coverRecentPicture();

if (buildSettings.isE2E) LogBox.ignoreAllLogs();
// Notices of libraries about themselves, which nobody here can act on.
LogBox.ignoreLogs([
  "[react-native-gesture-handler] Seems like you're using an old API with gesture components",
  'required dispatch_sync to load RNGestureHandlerModule',
  'ColorPropType will be removed',
  'ViewPropTypes will be removed',
  'Debugger and device times have drifted',
  'ImmutableStateInvariantMiddleware took',
  '[Reanimated] Reduced motion setting is enabled',
]);

// The store of the app restores its state from the key-value store as soon as its module loads.
openKeyValueStore(() => {
  registerApp('roziv-wallet', () => {
    const page = process.env.EXPO_PUBLIC_GALLERY
      ? require('./src/Gallery/getGalleryPage').getGalleryPage()
      : null;
    return page ?? require('./src/App/App').App;
  });
});
