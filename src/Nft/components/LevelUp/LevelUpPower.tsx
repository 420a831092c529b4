/*
 * Shows the level-up card for legs that still have levels ahead, wrapping the change in power
 * between a header and a footer.
 */
import { FormattedMessage } from 'react-intl';
import { Card } from '../Card';
import { CardFooter } from '../CardFooter';
import { PlateHeader } from '../PlateHeader';
import { PowerChange, type PowerProps } from './PowerChange';

const messages = {
  title: { id: 'Nft.components.LevelUp.LevelUpPower.title', defaultMessage: 'Level Up' },
  bottomText: {
    id: 'Nft.components.LevelUp.LevelUpPower.bottomText',
    defaultMessage: 'New legs power unlocked',
  },
};

/**
 * Passes its props to PowerChange untouched; the plainer counterpart of LevelUpMaxPower, without
 * crown or confetti.
 */
export const LevelUpPower = (props: PowerProps) => (
  <Card>
    <PlateHeader>
      <FormattedMessage {...messages.title} />
    </PlateHeader>
    <PowerChange {...props} />
    <CardFooter>
      <FormattedMessage {...messages.bottomText} />
    </CardFooter>
  </Card>
);
