/*
 * Announces a finished refill with the principal put back and the profit reckoned for it. The
 * refilled jars arrive in the route's params, and the store supplies the products that their
 * profit depends on. Both totals are worked out on each render and go to Restakable, inside a
 * Completion that goes back when closed.
 */
import { FormattedMessage } from 'react-intl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Confetti } from 'src/shared/ui/Confetti';
import { sum } from 'src/utils/lists';
import { Restakable } from '../components/JarsRegrow/Restakable';
import { Completion } from '../components/shared/Completion';
import { getTermProfit } from '../model/maths';
import { getAllPotentialProductsSelector } from '../store/productSelectors';

/**
 * The count picks the noun: 1 gives "Growth Jar refilled", 3 gives "Growth Jars refilled".
 */
const messages = {
  title: {
    id: 'Grow.screens.JarsRegrowSuccess.title',
    defaultMessage: 'Growth {count, plural, one {Jar} other {Jars}} refilled',
  },
  heading: {
    id: 'Grow.screens.JarsRegrowSuccess.heading',
    defaultMessage: 'Your $ROZIV will start{br}growing again within a few minutes',
  },
  close: { id: 'Grow.screens.JarsRegrowSuccess.close', defaultMessage: 'Close' },
};

export function JarsRegrowSuccess({ route }: ScreenProps<'JarsRegrowSuccess'>) {
  const { jarViews } = route.params;
  const { goBack } = useAppNavigation();
  const products = useAppSelector(getAllPotentialProductsSelector);
  const principal = sum(jarViews, (view) => view.principal);
  // Jars refilled together may differ in product, so the profit is reckoned jar by jar before it
  // is added up.
  const profit = sum(jarViews, (view) => getTermProfit(products[view.product_id], view.principal));
  return (
    <>
      <SuccessBackgroundImage />
      <Completion
        title={<FormattedMessage {...messages.title} values={{ count: jarViews.length }} />}
        heading={messages.heading}
        action={messages.close}
        onClose={goBack}
      >
        <Restakable principal={principal} profit={profit} isCompact />
      </Completion>
      <Confetti />
    </>
  );
}
