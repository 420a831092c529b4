/*
 * Checks that the views of the balance chart can be reached without touching the ring. Ring, data
 * and icons are mocked away.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Phone } from 'src/testing/Phone';
import { BalanceChart } from '.';

jest.mock('../../../hooks/useMultichainToken', () => ({ useMultichainToken: () => undefined }));
jest.mock('./useData', () => ({ useData: () => [] }));
jest.mock('../../shared/PieChart', () => ({ PieChart: () => null }));
// Prints the type as text, so the test can read which view is on. The chart takes its views from
// these three names.
jest.mock('../../shared/BalanceInfo', () => ({
  BalanceInfoType: { TOTAL: 0, TOTAL_ROZIV: 1, TOTAL_OTHERS: 2 },
  BalanceInfo: ({ type }: { type: number }) => <p>{`view ${type}`}</p>,
}));
jest.mock('src/shared/ui/FastImage/FastImage', () => ({ FastImage: () => null }));

it('shows one balance after another to those who can’t aim at the ring', () => {
  render(<BalanceChart />, { wrapper: Phone });
  const next = screen.getByRole('button', { name: 'Show the next balance' });
  // The chart starts with view 0, so three presses of Enter give 1, 2 and 0 again. The click after
  // them leads to 1.
  const seen = [0, 1, 2].map(() => {
    fireEvent.keyDown(next, { key: 'Enter' });
    return screen.getByText(/^view/).textContent;
  });
  fireEvent.click(next);
  expect([...seen, screen.getByText(/^view/).textContent]).toEqual(['view 1', 'view 2', 'view 0', 'view 1']);
});
