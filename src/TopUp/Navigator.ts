/*
 * Sets up the boosters purchase as a stack of three screens: the payment widget, an opening screen
 * and a status screen. The start screen is worked out from the store, so a user who has already
 * paid does not land on the payment again. The exported component wraps the stack to add a rule
 * about going back.
 */
import { createElement } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { createStack } from 'src/shared/navigation/createStack';
import { fade } from 'src/shared/navigation/transitions';
import { useDisableBackNavigationForSubroute } from './hooks/useDisableBackNavigationForSubroute';
import { getBoostersCard, isPastPayment } from './store/boostersApi';
import { getBoosterPaymentInitiated } from './store/topUpSlice';

/**
 * `undefined` means that a route takes no params.
 */
export type BoostersParams = {
  BoostersPaymentWidget: undefined;
  BoostersOpening: undefined;
  BoostersStatus: undefined;
};

/**
 * Merges these routes into React Navigation's global list, so that navigation calls elsewhere are
 * type-checked against them.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends BoostersParams {}
  }
}

/**
 * Either sign is enough: the local flag covers the time before the server reports the payment, and
 * the card's state covers a payment the flag does not know of. With no card loaded and no flag
 * set, the widget opens.
 */
const getStart = (state: RootState) =>
  getBoosterPaymentInitiated(state) || isPastPayment(getBoostersCard(state)?.state)
    ? 'BoostersStatus'
    : 'BoostersPaymentWidget';

const Stack = createStack<BoostersParams>(
  'TopUp',
  {
    BoostersPaymentWidget: {
      load: () => import('./screens/Boosters/BoostersPaymentWidget'),
      neverSaved: 'whileOpen',
    },
    BoostersOpening: {
      load: () => import('./screens/Boosters/BoostersOpening'),
      options: fade,
      neverSaved: 'whileOpen',
    },
    BoostersStatus: {
      load: () => import('./screens/Boosters/BoostersStatus'),
      options: fade,
      neverSaved: 'whileOpen',
    },
  },
  { getStart },
);

/**
 * The hook needs a component to run in, hence this wrapper around the stack. `createElement` is
 * used because a `.ts` file cannot hold JSX.
 */
export function BalanceBoostersOfferNavigator() {
  useDisableBackNavigationForSubroute('BoostersOpening');
  return createElement(Stack);
}
// The wrapper hides the stack, so its routes are handed on for code that reads them from the
// navigator.
BalanceBoostersOfferNavigator.routes = Stack.routes;
