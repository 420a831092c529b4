/*
 * Connects the wallet's sync function, storage and feature flag to the shared handler of crashes
 * that may come from a script bundle, and gives it a spinner to show as its fallback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { device } from 'platform/device';
import { CodePushGlobalErrorHandler } from 'src/shared/codepush/CodePushGlobalErrorHandler';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { MMKVSyncStorage } from 'src/shared/store/persistence';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { useSyncCodepush } from './useSyncCodepush';

export const feature_ota_handle_crashes = featureFlag('feature_ota_handle_crashes', true);

/**
 * Kept outside the component so that the handler gets the same function at each render.
 */
const getAppVersion = () => device.appVersion;

export function WalletCodePushHandler({ children }: { children: ReactNode }) {
  const syncCodePush = useSyncCodepush();
  const isEnabled = useFeatureFlag(feature_ota_handle_crashes);
  return (
    <CodePushGlobalErrorHandler
      getAppVersion={getAppVersion}
      Fallback={Recovering}
      syncCodePush={syncCodePush}
      storage={MMKVSyncStorage}
      isEnabled={isEnabled}
      timeout={20000}
    >
      {children}
    </CodePushGlobalErrorHandler>
  );
}

/**
 * Fills and centres by itself, since it is drawn in place of the app's children.
 */
const Recovering = () => (
  <View style={styles.recovering}>
    <Loading />
  </View>
);

const styles = StyleSheet.create({
  recovering: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
