/*
 * Draws a row that opens the platform's share sheet with a fixed, translated message. A press is
 * first counted in analytics, then the text is put together and shared. Nothing comes back to the
 * parent, whether sharing succeeds or not.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { shareText } from 'platform/share';
import { analytics } from 'src/shared/analytics/analytics';
import { sendEvent } from 'src/shared/analytics/sendEvents';
import { Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { sendSummary } from 'src/shared/testIds';

/**
 * The website placeholder is filled from the build settings at the time of the press, so a
 * translation has to keep {website} as it is.
 */
const messages = {
  action: {
    id: 'Portfolio.components.FT.ShareRow.action',
    defaultMessage: 'Share your wallet transaction with friends',
  },
  shareMessage: {
    id: 'Portfolio.components.FT.ShareRow.shareMessage',
    defaultMessage:
      'I’ve just sent some ROZIV, a new crypto token you generate with your steps. Find out more at {website}',
  },
};

/** What it shares names neither the amount nor the recipient. */
export function ShareRow() {
  const { formatMessage } = useIntl();
  // The event goes out before sharing starts, so it counts presses and not completed shares. The
  // empty catch keeps a rejected share from becoming an unhandled rejection; the user sees no
  // error.
  const share = () => {
    analytics.trackEvent(sendEvent.SUMMARY_SOCIAL_CLICKED, { flow: 'portfolio' });
    shareText(formatMessage(messages.shareMessage, { website: buildSettings.websiteUrl })).catch(
      () => undefined,
    );
  };
  return (
    <TouchableOpacity
      role="button"
      onPress={share}
      style={styles.row}
      testID={sendSummary.sendScreenShareButton}
    >
      <Icon type={IconType.NAVIGATION_SHARE} />
      <TextStyles.BodyS style={styles.label}>
        <FormattedMessage {...messages.action} />
      </TextStyles.BodyS>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
    marginVertical: rem(8),
  },
  label: { flexShrink: 1 },
});
