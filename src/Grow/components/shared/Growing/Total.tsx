import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { useStakedBalance } from '../../../hooks/useStakedBalance';
import { Base } from './Base';

const messages = {
  title: { id: 'Grow.components.shared.Growing.Total.title', defaultMessage: 'Total growing:' },
};

/** Only this one is offered to the tour: a page above the home would take its place, and leave none when it closes. */
export const Total = () => (
  <Base
    ref={useSpotlightTarget('totalGrowing', 0, -32)}
    title={messages.title}
    value={useStakedBalance().human}
  />
);
