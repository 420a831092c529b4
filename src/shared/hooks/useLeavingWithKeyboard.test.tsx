import { act, render, screen } from '@testing-library/react';
import { useRef } from 'react';
import { TextInput } from 'react-native';
import { useKeyboardHeight } from 'platform/keyboard';
import { useLeavingWithKeyboard } from './useLeavingWithKeyboard';

jest.mock('platform/keyboard', () => ({ useKeyboardHeight: jest.fn(() => 0) }));

function Field({ onBlur }: { onBlur: () => void }) {
  const field = useRef<TextInput>(null);
  useLeavingWithKeyboard(field);
  return <TextInput ref={field} onBlur={onBlur} />;
}

it('a field is left when the keyboard is put away, and not before', () => {
  const onBlur = jest.fn();
  const { rerender } = render(<Field onBlur={onBlur} />);
  const turnTo = (height: number) => {
    jest.mocked(useKeyboardHeight).mockReturnValue(height);
    rerender(<Field onBlur={onBlur} />);
  };
  act(() => screen.getByRole('textbox').focus());
  for (const height of [300, 260]) turnTo(height);
  expect(onBlur).not.toHaveBeenCalled();
  turnTo(0);
  expect(onBlur).toHaveBeenCalledTimes(1);
});
