import { createStack } from 'src/shared/navigation/createStack';
import { notBuilt } from 'src/shared/navigation/routes';
import { slideUp } from 'src/shared/navigation/transitions';

export type NftParams = {
  Nft: undefined;
  OnboardingOpenBox: undefined;
  ChallengeAccept: { token: string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends NftParams {}
  }
}

export const Navigator = createStack<NftParams>('Nft', {
  Nft: notBuilt,
  OnboardingOpenBox: notBuilt,
  ChallengeAccept: { ...notBuilt, options: slideUp },
});
