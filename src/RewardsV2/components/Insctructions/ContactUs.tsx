/*
 * Offers help with a purchase: a row with a question and a button that opens the support form in
 * the in-app browser. The form's address comes from the internal links table.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { redeemEvent } from '../../events';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles } from 'src/shared/design';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { ButtonRow } from '../shared/ButtonRow';

const messages = {
  title: {
    id: 'RewardsV2.components.Insctructions.ContactUs.title',
    defaultMessage: 'Having issues with your purchase?',
  },
  contactUs: { id: 'RewardsV2.components.Insctructions.ContactUs.contactUs', defaultMessage: 'Contact Us' },
};

export function ContactUs({ style }: { style?: StyleProp<ViewStyle> }) {
  const { supportFormLink } = useInternalLinks();

  // The tap is counted first, whether or not there is a link. With no link in the table the tap
  // does nothing more.
  const open = () => {
    analytics.trackEvent(redeemEvent.CONTACT_US_CLICKED);
    if (supportFormLink) void openUrlInApp(supportFormLink);
  };

  return (
    <ButtonRow action={messages.contactUs} onPress={open} style={style}>
      <TextStyles.Footnote style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
    </ButtonRow>
  );
}

/**
 * The question takes the free width, leaving the button its own size.
 */
const styles = StyleSheet.create({
  title: { flex: 1, color: Colors.white80 },
});
