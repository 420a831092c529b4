import { Text } from 'react-native';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountView } from 'src/testing/mountHook';
import { ClaimingState } from '../../../store/claimings';
import { ClaimCard } from './ClaimCard';
import type { ClaimCardConfig } from './ClaimCardConfig';

it('tells screen readers that the button of a disabled card can be pressed', () => {
  const config = { state: ClaimingState.UNCLAIMABLE, title: 'WALKING', image: 1 } as ClaimCardConfig;
  const button = <Text role="button">Connect</Text>;
  const { getByRole } = mountView(createWalletStore({ isSignedIn: true }), () => (
    <ClaimCard config={config} button={button} disabled onPress={jest.fn()} />
  ));
  expect(getByRole('link').getAttribute('aria-disabled')).toBe('true');
  expect(getByRole('button').closest('[aria-disabled]')).toBeNull();
});
