/*
 * Shows a notice on chosen screens by comparing the current route with the list in a feature flag.
 * The flag also brings the notice's heading and caption.
 */
import { StyleSheet } from 'react-native';
import warning from 'assets/images/maintenance/warning.webp';
import { rem } from 'src/shared/design';
import { useCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Notification } from 'src/shared/ui/Notification';
import { Painted } from 'src/shared/ui/Painted';
import { feature_crypto_maintenance_toast } from '../flags';

/** Tells of work that is going on, on the screens that the remote configuration lists. */
export function MaintenanceNotification() {
  // A flag without a value gives no `routes`, and so no notice.
  const { routes, title, message } = useFeatureFlag(feature_crypto_maintenance_toast) ?? {};
  // Both sides are lowercased, so a listed "portfolio" matches the route "Portfolio". While there
  // is no current route, no name matches.
  const routeName = useCurrentRouteName()?.toLowerCase();
  if (!Array.isArray(routes) || !routes.some((name) => String(name).toLowerCase() === routeName)) return null;
  return (
    <Notification
      background={
        <Painted paint={['rgb(74, 38, 120)', 'rgb(225, 96, 152)']} style={StyleSheet.absoluteFill} />
      }
      icon={<FastImage source={warning} style={styles.icon} />}
      heading={title}
      caption={message}
    />
  );
}

const styles = StyleSheet.create({ icon: { width: rem(44), height: rem(43) } });
