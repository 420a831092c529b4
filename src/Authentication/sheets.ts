import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import type { FeatureSheets } from 'src/shared/navigation/types';
import { getIsSocialSignInAccountAlreadyExists, getIsSocialSignInConfirming } from './store';

export const sheets: FeatureSheets = {
  global: [
    {
      component: lazyComponent(
        'AccountAlreadyExistBottomSheet',
        () => import('./components/Login/AccountAlreadyExistBottomSheet'),
      ),
      when: getIsSocialSignInAccountAlreadyExists,
      isForSignedOut: true,
    },
    {
      component: lazyComponent(
        'CreateAccountBottomSheet',
        () => import('./components/Login/CreateAccountBottomSheet'),
      ),
      when: getIsSocialSignInConfirming,
      isForSignedOut: true,
    },
  ],
};
