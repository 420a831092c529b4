/*
 * A line of centred text without any action, which Product shows when no jar is active and none
 * can be started.
 */
import { FormattedMessage } from 'react-intl';
import { looks } from '../../shared/looks';
import { TextStyles } from 'src/shared/design';
import { Line } from './Line';

const messages = {
  title: {
    id: 'Grow.components.Category.Product.NotAvailable.title',
    defaultMessage: 'Jar no longer available for growing',
  },
};

export const NotAvailable = () => (
  <Line>
    <TextStyles.Footnote style={[looks.centredDim, looks.fill]}>
      <FormattedMessage {...messages.title} />
    </TextStyles.Footnote>
  </Line>
);
