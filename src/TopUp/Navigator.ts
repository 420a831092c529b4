import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';

export type BoostersParams = {
  BoostersPaymentWidget: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends BoostersParams {}
  }
}

export const BalanceBoostersOfferNavigator = createStack<BoostersParams>('TopUp', {
  BoostersPaymentWidget: notBuilt,
});
