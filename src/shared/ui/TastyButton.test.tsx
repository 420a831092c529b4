/*
 * Presses a rendered button in its loading and disabled states, and checks that the numeric enums
 * map their values back to names.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ButtonHPaddingSize, ButtonVPaddingSize, IconPosition, TastyButton } from './TastyButton';

// Stands in the loader's place as plain text, which the test can find.
jest.mock('platform/animation', () => ({ Animation: () => 'loader' }));

test('a press acts while the button loads, and never while it is disabled', () => {
  const onPress = jest.fn();
  const { rerender } = render(<TastyButton loading onPress={onPress} />);
  screen.getByText('loader');
  fireEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // Still loading, so only `disabled` can be what keeps the count at 1.
  rerender(<TastyButton loading disabled onPress={onPress} />);
  fireEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('sizes and sides can be read back by name', () => {
  expect([ButtonVPaddingSize[8], ButtonVPaddingSize[12]]).toEqual(['SMALL', 'MEDIUM']);
  expect([ButtonHPaddingSize[12], ButtonHPaddingSize[16]]).toEqual(['SMALL', 'MEDIUM']);
  expect([IconPosition[0], IconPosition[1]]).toEqual(['LEFT', 'RIGHT']);
});
