/*
 * Renders components that draw nothing and drives the register of open sheets through its exports.
 * The mocked back button gathers handlers, which `pressBack` asks from the newest down until one
 * takes the press. Navigation counts as ready throughout, so a link is held up by firm sheets
 * alone. The register belongs to the module and outlasts a test: sheets left mounted must be
 * unmounted before the next one.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import {
  closeModalSheets,
  openFromOutside,
  useIsSheetOpen,
  useMountedSheet,
  useTurnToShow,
} from './openSheets';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));
jest.mock('./appNavigation', () => ({ navigationRef: { isReady: () => true } }));

const close = jest.fn();
const openLink = jest.fn();
const Sheet = (sheet: Parameters<typeof useMountedSheet>[0]) => void useMountedSheet(sheet);
/** Whether the press was taken from the screens. */
const pressBack = () => mockHandlers.toReversed().some((handler) => handler());

beforeEach(jest.clearAllMocks);

it('is closed by the back button and by links, unless it is firm', () => {
  const { rerender, unmount } = render(<Sheet close={close} isFirm />);
  closeModalSheets();
  expect([pressBack(), close.mock.calls.length]).toEqual([true, 0]);
  rerender(<Sheet close={close} />);
  expect([pressBack(), close.mock.calls.length]).toEqual([true, 1]);
  closeModalSheets();
  // The mock unmounts nothing, so the sheet is still registered and the count goes from 1 to 2.
  expect(close).toHaveBeenCalledTimes(2);
  unmount();
  expect(pressBack()).toBe(false);
});

it('stays for a link as a part of its screen, and leaves the back button to the screen in front', () => {
  let isFocused = true;
  render(
    <NavigationContext value={{ isFocused: () => isFocused } as never}>
      <Sheet close={close} isPartOfScreen />
    </NavigationContext>,
  );
  closeModalSheets();
  expect(close).not.toHaveBeenCalled();
  expect(pressBack()).toBe(true);
  // Read at the time of the press, so no new drawing is needed.
  isFocused = false;
  expect(pressBack()).toBe(false);
});

it('has a link wait for its payment and for the result that it shows', () => {
  const { rerender, unmount } = render(<Sheet isFirm />);
  openFromOutside(openLink);
  rerender(<Sheet isFirm={false} />);
  // No sheet is firm by now, but this one was never marked as awaited, so its end releases
  // nothing.
  render(<Sheet />).unmount();
  expect(openLink).not.toHaveBeenCalled();
  unmount();
  expect(openLink).toHaveBeenCalledTimes(1);
});

it('tells what opens by itself', () => {
  const seen: boolean[] = [];
  const Offer = () => void seen.push(useIsSheetOpen());
  render(<Offer />);
  const { unmount } = render(<Sheet />);
  act(unmount);
  expect(seen).toEqual([false, true, false]);
});

it('gives what opens by itself its turn after other sheets, and for as long as it is due', () => {
  const Offer = ({ isDue }: { isDue: boolean }) => useTurnToShow(isDue) && <Sheet close={close} />;
  // Has no `close`, so calls counted below come from the offer's sheet.
  const other = render(<Sheet />);
  const { rerender } = render(<Offer isDue />);
  const isShown = () => {
    close.mockClear();
    closeModalSheets();
    return close.mock.calls.length > 0;
  };
  expect(isShown()).toBe(false);
  act(other.unmount);
  expect(isShown()).toBe(true);
  // The offer's own sheet now counts as open, yet must not cost it its turn.
  rerender(<Offer isDue />);
  expect(isShown()).toBe(true);
  rerender(<Offer isDue={false} />);
  expect(isShown()).toBe(false);
});
