/*
 * Runs the input in a test page with a mocked clipboard. `show` renders it and waits for the first
 * clipboard check, `press` clicks and waits for what the click started, and the `change` that
 * `show` returns renders again with some props replaced. The tests use these to follow both text
 * that the input holds itself and text that its caller holds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, type ComponentProps } from 'react';
import type { TextInput as Field } from 'react-native';
import { clipboard } from 'platform/clipboard';
import { Phone } from 'src/testing/Phone';
import { TextInput, TextInputState } from '.';

jest.mock('platform/clipboard', () => ({ clipboard: { hasText: jest.fn(), read: jest.fn() } }));
const { hasText, read } = jest.mocked(clipboard);

const turnPage = (visibility: DocumentVisibilityState) => {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibility);
  document.dispatchEvent(new Event('visibilitychange'));
};

type Props = Partial<ComponentProps<typeof TextInput>>;

/**
 * Props in `next` win over the first ones, which win over the EMPTY state.
 */
async function show(props: Props) {
  const draw = (next: Props) => <TextInput state={TextInputState.EMPTY} {...props} {...next} />;
  const { rerender } = render(draw({}), { wrapper: Phone });
  // Lets the promise of `hasText` settle; before that, the paste action isn't there to be pressed.
  await act(async () => undefined);
  return { change: (next: Props) => rerender(draw(next)) };
}

const getField = () => screen.getByRole<HTMLInputElement>('textbox');
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

beforeEach(() => {
  hasText.mockResolvedValue(true);
  // The spaces at both ends would show up any trimming.
  read.mockResolvedValue(' 5 ROZIV ');
});

describe('the paste action', () => {
  it('puts the text into the field as it is, and reports it', async () => {
    const onChangeText = jest.fn();
    // The pasted text has 9 characters, so the test also shows that the limit of 3 doesn't cut it.
    await show({ onChangeText, maxLength: 3 });
    await press('Paste');
    expect(getField().value).toBe(' 5 ROZIV ');
    expect(onChangeText.mock.calls).toEqual([[' 5 ROZIV ']]);
  });

  it('leaves the field alone when the clipboard can not be read, or when the caller holds the text', async () => {
    const onChangeText = jest.fn();
    const { change } = await show({ onChangeText });
    read.mockRejectedValueOnce(new Error('denied'));
    await press('Paste');
    expect(onChangeText).not.toHaveBeenCalled();
    // From here on a paste is reported, but only the caller could change what the field shows.
    change({ value: 'held' });
    await press('Paste');
    expect(getField().value).toBe('held');
  });

  it('is offered only to an empty field that allows it', async () => {
    const { change } = await show({ contextMenuHidden: true });
    expect(screen.queryByText('Paste')).toBeNull();
    change({ contextMenuHidden: false, state: TextInputState.DEFAULT });
    expect(screen.queryByText('Paste')).toBeNull();
  });

  it('appears when text was copied in another app', async () => {
    // Counts for the first check alone and makes it end as false; the check on return gets the
    // default answer, true.
    hasText.mockRejectedValueOnce(new Error('denied'));
    await show({});
    expect(screen.queryByText('Paste')).toBeNull();
    await act(async () => {
      turnPage('hidden');
      turnPage('visible');
    });
    screen.getByText('Paste');
  });
});

it('holds its own text unless it is given one', async () => {
  const { change } = await show({ placeholder: '' });
  expect(getField().placeholder).toBe('Type here...');
  fireEvent.change(getField(), { target: { value: 'typed' } });
  expect(getField().value).toBe('typed');
  // An empty string counts as a given text, so it replaces 'typed'.
  change({ value: '' });
  expect(getField().value).toBe('');
});

// Without a value the input holds the text itself, with 'wrong' the caller does; the cross must
// empty the field either way.
it.each([undefined, 'wrong'])('is emptied by the cross of an error (value: %p)', async (value) => {
  const onChangeText = jest.fn();
  await show({ onChangeText, state: TextInputState.ERROR, value });
  fireEvent.change(getField(), { target: { value: 'typed' } });
  await press('Clear');
  expect(getField().value).toBe('');
  expect(onChangeText).toHaveBeenLastCalledWith('');
});

it('counts the characters of a long text only', async () => {
  const { change } = await show({ multiline: true, maxLength: 1000, value: 'hello' });
  screen.getByText('5/1000 characters');
  change({ multiline: false });
  expect(screen.queryByText(/characters/)).toBeNull();
});

it('gives its caller the field itself', async () => {
  const ref = createRef<Field>();
  await show({ ref });
  ref.current?.focus();
  expect(document.activeElement).toBe(getField());
});
