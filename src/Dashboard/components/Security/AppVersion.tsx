/*
 * Shows one centred line with the app's version and build number, followed by the label of the
 * over-the-air update if there is one. The first two come from the device module, the label from a
 * hook.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { device } from 'platform/device';
import { useCodePushVersion } from 'src/shared/codepush/useCodePushVersion';
import { Colors, TextStyles } from 'src/shared/design';

const messages = {
  version: {
    id: 'Dashboard.components.Security.AppVersion.version',
    defaultMessage: 'Version {version} ({build})',
  },
  otaVersion: {
    id: 'Dashboard.components.Security.AppVersion.otaVersion',
    defaultMessage: '{nbsp}OTA {version}',
  },
};

export function AppVersion() {
  // An undefined or empty label leaves the line ending after the build number, as the ternary then
  // yields null.
  const label = useCodePushVersion();
  return (
    <TextStyles.FootnoteCaps style={styles.line}>
      <FormattedMessage
        {...messages.version}
        values={{ version: device.appVersion, build: device.buildNumber }}
      />
      {label ? <FormattedMessage {...messages.otaVersion} values={{ version: label }} /> : null}
    </TextStyles.FootnoteCaps>
  );
}

const styles = StyleSheet.create({
  line: { color: Colors.white30, textAlign: 'center' },
});
