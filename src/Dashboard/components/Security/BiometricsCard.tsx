/*
 * Shows a card with a switch for the screen lock, labelled after the way the phone is protected.
 * On mount the supported types and the enrolled level are read from the device; describe turns
 * them into an icon and a text, or into nothing, in which case no card appears. Toggling writes
 * the setting to the store, and the switch then follows the store, so there is no local copy of
 * the on/off value.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { deviceAuthentication } from 'platform/deviceAuthentication';
import { AuthenticationType, DeviceSecurityLevel } from 'platform/deviceAuthentication/types';
import { OS } from 'platform/os';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { rem, TextStyles } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { lockAuthenticationLevel } from 'src/shared/store/config/sharedFlags';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getScreenLockEnabled, settingsActions } from 'src/shared/store/settings';
import { useScreenLock } from 'src/shared/ui/ScreenLock';
import { Switch } from 'src/shared/ui/Switch';
import { Card } from './Card';
import { FaceIdIcon, PinIcon, TouchIdIcon } from './icons';

const messages = {
  pinMethod: {
    id: 'Dashboard.components.Security.BiometricsCard.pinMethod',
    defaultMessage: 'Secret Code to unlock wallet',
  },
  biometricsMethod: {
    id: 'Dashboard.components.Security.BiometricsCard.biometricsMethod',
    defaultMessage: 'Biometrics to unlock wallet',
  },
  faceIdMethod: {
    id: 'Dashboard.components.Security.BiometricsCard.faceIdMethod',
    defaultMessage: 'Face ID to unlock wallet',
  },
  touchIdMethod: {
    id: 'Dashboard.components.Security.BiometricsCard.touchIdMethod',
    defaultMessage: 'Touch ID to unlock wallet',
  },
};

const { FACIAL_RECOGNITION, FINGERPRINT, IRIS } = AuthenticationType;

interface Enrolment {
  level: DeviceSecurityLevel;
  /**
   * Undefined when the device supports none of the types looked for.
   */
  type?: AuthenticationType;
}

/**
 * Both values are read together, and if either read fails the whole promise rejects, so there is
 * never a half-filled result.
 */
async function readEnrolment(): Promise<Enrolment> {
  const [types, level] = await Promise.all([
    deviceAuthentication.getSupportedTypes(),
    deviceAuthentication.getEnrolledLevel(),
  ]);
  // The order of this list is the order of preference, whatever order the device reports: with
  // fingerprint and face both supported, the face wins.
  return { level, type: [FACIAL_RECOGNITION, FINGERPRINT, IRIS].find((type) => types.includes(type)) };
}

/**
 * The checks go from general to specific and their order matters. A secret code is named as such
 * even if the phone supports biometrics, since the level says what is enrolled and the type only
 * what is supported. Android gets one common text for every biometric type. Elsewhere only face
 * and fingerprint have a text, so iris gives undefined and hides the card.
 */
function describe({ level, type }: Enrolment) {
  if (level === DeviceSecurityLevel.NONE || type === undefined) return undefined;
  if (level === DeviceSecurityLevel.SECRET) return { icon: <PinIcon />, text: messages.pinMethod };
  if (OS === 'android') return { icon: <TouchIdIcon />, text: messages.biometricsMethod };
  if (type === FACIAL_RECOGNITION) return { icon: <FaceIdIcon />, text: messages.faceIdMethod };
  return type === FINGERPRINT ? { icon: <TouchIdIcon />, text: messages.touchIdMethod } : undefined;
}

/** Switches the screen lock, on a phone that is protected well enough for it. */
export function BiomethicsCard() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { isFeatureEnabled, lockOnNextInactive } = useScreenLock();
  // The stored setting counts only while the feature is enabled; otherwise the switch shows off,
  // though the stored value stays as it is.
  const isOn = useAppSelector(getScreenLockEnabled) && isFeatureEnabled;
  const requiredLevel = useFeatureFlag(lockAuthenticationLevel);
  // Starting at NONE keeps the card hidden until the device has answered.
  const [enrolment, setEnrolment] = useState<Enrolment>({ level: DeviceSecurityLevel.NONE });
  // A failed read is swallowed and leaves the level at NONE, so the card stays hidden. The read
  // happens once per mount; a change in the phone's settings shows up only after mounting again.
  useMount(() => void readEnrolment().then(setEnrolment, () => undefined));

  const method = describe(enrolment);
  // The levels are compared by order, so a phone below the required level gets no card. This
  // return must stay below all the hooks, which have to run on every render.
  if (!method || enrolment.level < requiredLevel) return null;

  // The card and the switch share this handler. It negates the value of the current render and
  // ignores what the switch passes, so both act alike. The event carries the new value together
  // with level and type.
  const toggle = () => {
    analytics.trackEvent(securityEvent.SECRETCODE_CLICKED, { enabled: !isOn, ...enrolment });
    // Needed only when turning the lock on; turning it off just stores the setting.
    if (!isOn) lockOnNextInactive();
    dispatch(settingsActions.setScreenLockEnabled(!isOn));
  };

  const text = intl.formatMessage(method.text);
  // The switch lies over the card, not in it: one touch must toggle once.
  return (
    <View style={styles.row}>
      <Card disabled={!isFeatureEnabled} onPress={toggle} style={styles.card}>
        {method.icon}
        <TextStyles.CalloutM style={styles.text}>{text}</TextStyles.CalloutM>
      </Card>
      <View style={styles.control}>
        <Switch value={isOn} disabled={!isFeatureEnabled} onValueChange={toggle} accessibilityLabel={text} />
      </View>
    </View>
  );
}

/**
 * The end padding of 76 keeps the text from running under the switch, which is positioned over the
 * card, 14 from its end.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  card: { paddingEnd: rem(76) },
  text: { flex: 1 },
  control: { position: 'absolute', end: rem(14) },
});
