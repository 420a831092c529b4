/*
 * Tests the consent sheet against a real store, with wallet creation, the sheet library and the
 * browser replaced by mocks. It checks the addresses behind both links, then that creation needs
 * every switch.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { defaultInternalLinks } from 'src/shared/links/defaultLinks';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Phone } from 'src/testing/Phone';
import { BottomSheetContent } from './BottomSheetContent';

/**
 * Jest lifts the mock calls above this line and lets their factories refer to outer variables only
 * if the name starts with "mock".
 */
const mockCreateWallet = jest.fn();
jest.mock('@gorhom/bottom-sheet', () => ({ useBottomSheetModal: () => ({ dismissAll: jest.fn() }) }));
jest.mock('../../../hooks/useRecoverWallet', () => ({
  useRecoverWallet: () => ({ createWallet: mockCreateWallet }),
}));
jest.mock('src/shared/links/inAppBrowser');

it('opens what is to be accepted, also when the server names no address, and makes no wallet before', () => {
  // Only privacy is given, so the terms link has to fall back to its default.
  const store = createWalletStore({
    features: { internal_links: { privacy: 'https://roziv.test/privacy' } },
  });
  render(
    <Provider store={store}>
      <Phone>
        <BottomSheetContent />
      </Phone>
    </Provider>,
  );
  fireEvent.click(screen.getByText('Terms and Conditions'));
  fireEvent.click(screen.getByText('Privacy Policy'));
  expect(jest.mocked(openUrlInApp).mock.calls).toEqual([
    [defaultInternalLinks.terms],
    ['https://roziv.test/privacy'],
  ]);

  const create = () => fireEvent.click(screen.getByText('Create my wallet'));
  // Presses the button before turning on each switch, so it is tried with none on, then with one.
  for (const confirmation of screen.getAllByRole('switch')) {
    create();
    expect(mockCreateWallet).not.toHaveBeenCalled();
    fireEvent.click(confirmation);
  }
  create();
  expect(mockCreateWallet).toHaveBeenCalledTimes(1);
});
