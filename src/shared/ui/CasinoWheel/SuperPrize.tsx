/*
 * Draws an amount in a gold pill with dark text through the shared label; the fill runs from the
 * top left corner to the bottom right.
 */
import { Colors } from 'src/shared/design';
import { PrizeLabel, type PrizeProps } from './PrizeLabel';

const messages = {
  titleSteps: {
    id: 'shared.ui.CasinoWheel.SuperPrize.titleSteps',
    defaultMessage: '{steps}+{amount, number, ::.##}',
  },
  titleRoziv: {
    id: 'shared.ui.CasinoWheel.SuperPrize.titleRoziv',
    defaultMessage: '+{roziv}{amount, number, ::.##}',
  },
};

/**
 * The second colour is reached a tenth of the way along, which keeps the pale one to a corner.
 */
const gold = {
  colors: ['rgb(255, 246, 202)', '#FFD500', 'rgba(255, 137, 94, 0.80)'],
  locations: [0, 0.1, 1],
} as const;

export const SuperPrize = (props: PrizeProps) => (
  <PrizeLabel messages={messages} fill={gold} start={{ x: 0, y: 0 }} color={Colors.darkPurple} {...props} />
);
