/*
 * Shows the developer menu: a title, a scrolling list of rows and a close button that stays in
 * place below it. Rows reads the current values from the store, the device and the logger, and
 * connects each row to a dispatch or to an action of useDevActions. Plain on-off settings go
 * through Setting, which pairs a selector with a toggle action. The string modes go through
 * StringsSetting, because they share one field of the store.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from 'platform/device';
import { locales } from 'platform/locales';
import { rewardedAds } from 'platform/rewardedAds';
import { getNetworkString, getTestnetFeature } from 'src/shared/chain/network';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { Condition } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { selectEnabled } from 'src/shared/store/notifications/notificationsSelectors';
import { requestUserPermission } from 'src/shared/store/notifications/userPermission';
import { getSessionNetwork } from 'src/shared/store/session/sessionSelectors';
import * as settings from 'src/shared/store/settings/settingsSelectors';
import { settingsActions, type StringsState } from 'src/shared/store/settings/settingsSlice';
import { useTrivia } from 'src/Trivia/hooks/useTrivia';
import { log } from 'src/utils/log';
import { ButtonRow, StagingRows, SwitchRow, ValueRow } from '../components/rows';
import { useDevActions } from '../hooks/useDevActions';

/** For the maker's own people: its texts are not translated. */
export function DevMenu() {
  const insets = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  // The insets are added to the padding, so the title and the close button stay clear of the
  // system bars. Handled taps persist, so a row can be pressed at once while the keyboard for the
  // staging number is open.
  return (
    <View
      style={[styles.screen, { paddingTop: insets.top + rem(16), paddingBottom: insets.bottom + rem(16) }]}
    >
      <TextStyles.TitleL role="heading" style={styles.sides}>
        Dev menu
      </TextStyles.TitleL>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sides}>
        <Rows />
      </ScrollView>
      <Pressable role="button" aria-label="Close" onPress={goBack} style={styles.close}>
        <Icon type={IconType.CROSS} color={Colors.white} />
      </Pressable>
    </View>
  );
}

/**
 * A separate component, so that a change of a setting renders the rows again without the frame
 * around them. A switch without a handler is for display: the remote testnet flag is one, and so
 * is the push switch once notifications are enabled.
 */
function Rows() {
  const dispatch = useAppDispatch();
  const actions = useDevActions();
  const { disconnect } = useTrivia();
  const isSignedIn = useSignedIn();
  const isLocalTestnet = useAppSelector(settings.getDevMenuTestnetEnabled);
  const isRemoteTestnet = useAppSelector(getTestnetFeature);
  // The session's own network comes first. Without one, the row shows the network that the app's
  // state gives.
  const network = useAppSelector((state) => getSessionNetwork(state) ?? getNetworkString(state));
  const hasPush = useAppSelector(selectEnabled);
  const isStaging = useAppSelector(settings.getIsStagingApiEnabled);
  const stagingNumber = useAppSelector(settings.getStagingNumber);
  // The logger lives outside the store, and a change of its flag renders nothing. This copy makes
  // the switch move.
  const [isLogging, setLogging] = useState(log.enabled);

  // Nothing has to follow the user's answer here, so the callback is empty. The row changes when
  // the store's value does.
  const askForPush = () => dispatch(requestUserPermission(() => undefined));
  const toggleLogging = () => {
    log.toggleLogging();
    // Read back from the logger instead of being negated here, so the copy can't drift from the
    // real flag.
    setLogging(log.enabled);
  };

  return (
    <>
      <ButtonRow label="iron source" onPress={() => rewardedAds.launchTestSuite()} />
      <SwitchRow label="Testnet is enabled locally" value={isLocalTestnet} onChange={actions.toggleTestnet} />
      <SwitchRow label="Testnet is enabled remotely" value={isRemoteTestnet} />
      <ValueRow label="Network" value={network} />
      {isSignedIn && (
        <SwitchRow label="Push notifications" value={hasPush} onChange={hasPush ? undefined : askForPush} />
      )}
      <Setting
        label="Use staging API"
        select={settings.getIsStagingApiEnabled}
        toggle={settingsActions.toggleStagingApiUse}
      />
      <StringsSetting label="Double Length strings" mode="doubleLenght" />
      <StringsSetting label="Show translation keys" mode="showKeys" />
      <SwitchRow label="Force RTL" value={locales.isRTL()} onChange={actions.flipDirection} />
      {isStaging && (
        <StagingRows
          number={stagingNumber}
          onChange={(number) => dispatch(settingsActions.setStagingNumber(number))}
        />
      )}
      <SwitchRow label="Logging" value={isLogging} onChange={toggleLogging} />
      <Setting
        label="StW Skip Ad"
        select={settings.getStWSkipAd}
        toggle={settingsActions.toggleStWAdSkipping}
      />
      <Setting
        label="Restore navigation state"
        select={settings.getRestoreNavState}
        toggle={settingsActions.toggleRestoreNavState}
      />
      <Setting
        label="Force ravovozod app isn't installed"
        select={settings.getForceRavovozodAppNotInstalled}
        toggle={settingsActions.toggleForceRavovozodAppNotInstalled}
      />
      <Setting
        label="Always show explicit sign-in"
        select={settings.getAlwaysShowExplicitSignIn}
        toggle={settingsActions.toggleAlwaysShowExplicitSignIn}
      />
      <ValueRow label="Version" value={`${device.appVersion} (${device.buildNumber})`} />
      <ButtonRow label="Logout" isPrimary onPress={actions.logOut} />
      <ButtonRow label="Logout and reset settings" onPress={actions.logOutAndReset} />
      <ButtonRow label="Reset navigation" onPress={actions.resetNavigation} />
      <ButtonRow label="Disconnect from pool" onPress={() => disconnect().catch(() => undefined)} />
      <ButtonRow label="Handled crash" onPress={actions.reportCrash} />
      <ButtonRow label="Unhandled crash" onPress={actions.crash} />
      <ButtonRow label="Delete firebase account (are you sure?)" onPress={actions.deleteIdentity} />
    </>
  );
}

interface SettingProps {
  label: string;
  /**
   * A selector that is run against the store; its result is the position of the switch.
   */
  select: Condition;
  /**
   * Creates an action without a payload, so the reducer has to work out the new value from the old
   * one.
   */
  toggle: () => UnknownAction;
}

function Setting({ label, select, toggle }: SettingProps) {
  const dispatch = useAppDispatch();
  // The switch's new value is ignored, since the action flips whatever the store holds. The
  // selector is called through a hook, so the row renders again when its result changes.
  return <SwitchRow label={label} value={useAppSelector(select)} onChange={() => dispatch(toggle())} />;
}

/**
 * One row for one mode of a shared field, which makes the modes exclude each other. With
 * "showKeys" stored, switching on the "doubleLenght" row overwrites it, and the other row goes off
 * by itself. Switching off the active row stores null, which leaves both rows off.
 */
function StringsSetting({ label, mode }: { label: string; mode: StringsState }) {
  const dispatch = useAppDispatch();
  return (
    <SwitchRow
      label={label}
      value={useAppSelector(settings.getStringsState) === mode}
      onChange={(isOn) => dispatch(settingsActions.updateStringsState(isOn ? mode : null))}
    />
  );
}

/**
 * The close button's radius is half its side, 32 of 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, gap: rem(12), backgroundColor: 'black' },
  sides: { paddingHorizontal: rem(16) },
  close: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(64),
    height: rem(64),
    borderRadius: rem(32),
    backgroundColor: Colors.white30,
  },
});
