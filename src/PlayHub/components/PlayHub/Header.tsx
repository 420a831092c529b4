/*
 * Puts the hub's icon and its translated name into a single tab of the shared heading layout.
 */
import { FormattedMessage } from 'react-intl';
import { Heading } from 'src/shared/ui/Heading';
import { PlayHubIcon } from './PlayHubIcon';

const messages = {
  header: { id: 'PlayHub.components.PlayHub.Header.header', defaultMessage: 'PlayHub' },
};

export const Header = () => (
  <Heading.Layout>
    <Heading.Tab icon={<PlayHubIcon />}>
      <FormattedMessage {...messages.header} />
    </Heading.Tab>
  </Heading.Layout>
);
