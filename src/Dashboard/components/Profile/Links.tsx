/*
 * Renders the information block of the profile: a caption and two link rows, one for the terms and
 * one for the privacy policy. Both rows press into the same helper, which records the click and
 * then opens the address.
 */
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { profileEvent } from 'src/shared/analytics/profileEvents';
import { defaultInternalLinks } from 'src/shared/links/defaultLinks';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { profileScreen } from 'src/shared/testIds';
import { Row, Rows } from './Rows';

const messages = {
  title: { id: 'Dashboard.components.Profile.Links.title', defaultMessage: 'INFORMATION' },
  tnc: { id: 'Dashboard.components.Profile.Links.tnc', defaultMessage: 'Terms and Conditions' },
  privacy: { id: 'Dashboard.components.Profile.Links.privacy', defaultMessage: 'Privacy Policy' },
};

/**
 * The click is recorded before the opening starts, so the event does not depend on how the opening
 * turns out.
 */
function open(item: 'tnc' | 'pp', url: string): void {
  analytics.trackEvent(profileEvent.ITEM_CLICKED, { item });
  void openUrl(url);
}

export function Links() {
  // The links are taken with `||` and not `??` below, so an empty string falls back to the default
  // link just as a missing one does.
  const { terms, privacy } = useInternalLinks();
  return (
    <Rows caption={<FormattedMessage {...messages.title} />} testID={profileScreen.linksContainer}>
      <Row role="link" onPress={() => open('tnc', terms || defaultInternalLinks.terms)}>
        <FormattedMessage {...messages.tnc} />
      </Row>
      <Row role="link" onPress={() => open('pp', privacy || defaultInternalLinks.privacy)}>
        <FormattedMessage {...messages.privacy} />
      </Row>
    </Rows>
  );
}
