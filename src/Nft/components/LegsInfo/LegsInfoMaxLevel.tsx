/*
 * Shows the level card for legs that have completed every level, with a fixed crowned message in
 * place of progress.
 */
import { FormattedMessage } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
import { Card } from '../Card';
import { Crowned } from '../Crowned';
import { PlateHeader } from '../PlateHeader';

const messages = {
  header: { id: 'Nft.components.LegsInfo.LegsInfoMaxLevel.header', defaultMessage: 'Level' },
  title: { id: 'Nft.components.LegsInfo.LegsInfoMaxLevel.title', defaultMessage: 'Hero Level' },
  body: {
    id: 'Nft.components.LegsInfo.LegsInfoMaxLevel.body',
    defaultMessage: 'You have completed all levels and have been crowned a ROZIV Hero',
  },
};

/**
 * Takes no legs and checks no level, so the caller has to decide when it applies. The style goes
 * to the outer card.
 */
export const LegsInfoMaxLevel = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Card style={style}>
    <PlateHeader>
      <FormattedMessage {...messages.header} />
    </PlateHeader>
    <Crowned
      title={<FormattedMessage {...messages.title} />}
      body={<FormattedMessage {...messages.body} />}
    />
  </Card>
);
