/*
 * Shows the text input live and in fixed states. The live inputs run through empty, default,
 * loading and a verdict as the user types and submits, with a timer in place of a server. Below
 * them, each colour gets a shelf with the same filled states, whose value has no change handler.
 */
import { useState, type ComponentProps } from 'react';
import { TextInput, TextInputState } from 'src/shared/ui/TextInput';
import { TextInputColor } from 'src/shared/ui/TextInput/config';
import { Page, Shelf } from '../Shelf';

type Props = ComponentProps<typeof TextInput>;

/** Goes through its states like a screen that checks what was typed: "wrong" fails, anything else passes. */
function Checked(props: Partial<Props>) {
  // Both the text and the state are held here and handed down, so the input shows only what this
  // component decides.
  const [text, setText] = useState('');
  const [state, setState] = useState<TextInputState>(TextInputState.EMPTY);
  // Any edit withdraws an earlier verdict: after an error, one more letter leads back to the
  // default state, which also removes the description. Clearing the text leads to the empty state.
  const change = (next: string) => {
    setText(next);
    setState(next ? TextInputState.DEFAULT : TextInputState.EMPTY);
  };
  // Submitting "wrong" shows loading for 1500 ms, then the error with its description. The
  // comparison is exact, so "Wrong" passes.
  const check = () => {
    setState(TextInputState.LOADING);
    setTimeout(() => setState(text === 'wrong' ? TextInputState.ERROR : TextInputState.SUCCESS), 1500);
  };
  // The caller's props are spread first, so they can't replace the handlers, state or value that
  // the check depends on.
  return (
    <TextInput
      {...props}
      description={state === TextInputState.ERROR ? 'This name is taken' : undefined}
      onChangeText={change}
      onSubmitEditing={check}
      state={state}
      value={text}
    />
  );
}

/**
 * Pairs of state and description. Loading has no second item, so its description is undefined. The
 * state is also the key within a shelf, so it may appear only once.
 */
const filled: [TextInputState, string?][] = [
  [TextInputState.DEFAULT, 'As long as you type'],
  [TextInputState.LOADING],
  [TextInputState.ERROR, 'This name is taken'],
  [TextInputState.SUCCESS, 'This name is yours'],
];

/**
 * Shelves come from the values of the colour enum, so a new colour shows up without a change here.
 * Dark is the one colour rendered small.
 */
export default function TextInputPage() {
  return (
    <Page>
      <Shelf title="Type, then press Enter">
        <Checked placeholder="Username" testID="checked" />
        <Checked multiline maxLength={1000} testID="long" />
      </Shelf>
      {Object.values(TextInputColor).map((color) => (
        <Shelf key={color} title={color}>
          {filled.map(([state, description]) => (
            <TextInput
              key={state}
              color={color}
              description={description}
              small={color === TextInputColor.DARK}
              state={state}
              value="marguerite"
            />
          ))}
        </Shelf>
      ))}
    </Page>
  );
}
