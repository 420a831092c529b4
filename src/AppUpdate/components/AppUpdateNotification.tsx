import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import downloaded from 'assets/images/appUpdate/downloaded.webp';
import update from 'assets/images/appUpdate/update.webp';
import { rem } from 'src/shared/design';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { useAppDispatch } from 'src/shared/store/hooks';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Notification } from 'src/shared/ui/Notification';
import { AppUpdateType, useAppUpdate } from '../hooks/useAppUpdate';

const messages = {
  heading: {
    id: 'AppUpdate.components.AppUpdateNotification.heading',
    defaultMessage: 'New version available',
  },
  caption: {
    id: 'AppUpdate.components.AppUpdateNotification.caption',
    defaultMessage: 'Update your app to access new features',
  },
  action: { id: 'AppUpdate.components.AppUpdateNotification.action', defaultMessage: 'Update' },
  downloadedHeading: {
    id: 'AppUpdate.components.AppUpdateNotification.downloadedHeading',
    defaultMessage: 'Updates are ready',
  },
  downloadedCaption: {
    id: 'AppUpdate.components.AppUpdateNotification.downloadedCaption',
    defaultMessage: 'Update your app to access new features',
  },
  downloadedAction: {
    id: 'AppUpdate.components.AppUpdateNotification.downloadedAction',
    defaultMessage: 'Install update',
  },
};

const SoftUpdateBottomSheet = lazyComponent('SoftUpdateBottomSheet', () => import('./SoftUpdateBottomSheet'));

/** Offers an update that the user may do without. */
export function AppUpdateNotification() {
  const dispatch = useAppDispatch();
  const [startUpdate, { type, build }] = useAppUpdate();
  const start = () => startUpdate(false);
  const skip = () => {
    if (build !== undefined) dispatch(systemActions.setAppUpdateIgnoreBuild(build));
  };

  switch (type) {
    case AppUpdateType.SOFT:
      return <SoftUpdateBottomSheet onUpdatePress={start} onSkipPress={skip} />;
    case AppUpdateType.MINOR:
      return (
        <Notification
          key={type}
          icon={<FastImage source={update} style={styles.update} />}
          heading={<FormattedMessage {...messages.heading} />}
          caption={<FormattedMessage {...messages.caption} />}
          button={<FormattedMessage {...messages.action} />}
          onButtonPress={start}
          onDismiss={skip}
        />
      );
    case AppUpdateType.DOWNLOADED:
      return (
        <Notification
          key={type}
          icon={<FastImage source={downloaded} style={styles.downloaded} />}
          heading={<FormattedMessage {...messages.downloadedHeading} />}
          caption={<FormattedMessage {...messages.downloadedCaption} />}
          button={<FormattedMessage {...messages.downloadedAction} />}
          onButtonPress={start}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  update: { width: rem(34), height: rem(48), marginStart: rem(8) },
  downloaded: { width: rem(42), height: rem(35), marginStart: rem(8), transform: [{ rotate: '-20deg' }] },
});
