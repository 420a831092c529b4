/*
 * Draws an amount in a violet pill by handing its own messages and colours to the shared label;
 * the fill runs from the bottom left corner to the top right.
 */
import { Colors } from 'src/shared/design';
import { PrizeLabel, type PrizeProps } from './PrizeLabel';

const messages = {
  titleSteps: {
    id: 'shared.ui.CasinoWheel.Prize.titleSteps',
    defaultMessage: '{steps}+{amount, number, ::.##}',
  },
  titleRoziv: {
    id: 'shared.ui.CasinoWheel.Prize.titleRoziv',
    defaultMessage: '+{roziv}{amount, number, ::.##}',
  },
};

const violet = { colors: [Colors.violet30, Colors.violet60] } as const;

export const Prize = (props: PrizeProps) => (
  <PrizeLabel messages={messages} fill={violet} start={{ x: 0, y: 1 }} {...props} />
);
