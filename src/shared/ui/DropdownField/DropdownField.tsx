/*
 * Shows a text field that can't be typed into and opens a sheet of options when pressed. It keeps
 * no choice itself: the sheet reports an id to the parent, which passes it back as the selected
 * one, and that id is looked up for the text. The sheet is drawn through a portal, so a host named
 * "Root" must be mounted for it to appear.
 */
import { Portal } from '@gorhom/portal';
import { useRef, type ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, View } from 'react-native';
import { Icon, IconType } from 'src/shared/design';
import { TextInput, TextInputState } from '../TextInput';
import {
  DropdownSelectionBottomSheet,
  type DropdownSheetHandle,
} from './DropdownSelectionBottomSheet/DropdownSelectionBottomSheet';
import type { DropdownChoice } from './types';

const messages = {
  placeholder: {
    id: 'shared.ui.DropdownField.DropdownField.placeholder',
    defaultMessage: 'Choose one option',
  },
};

interface Props extends Omit<ComponentProps<typeof TextInput>, 'state' | 'value' | 'ref'> {
  options: readonly DropdownChoice[];
  selectedOptionId?: string;
  /** Comes once for each press of "Select". */
  onSelect: (id: string) => void;
  /** A second line in the sheet. */
  question?: string;
}

/** A field whose value is chosen from a sheet. */
export function DropdownField({
  options,
  selectedOptionId,
  onSelect,
  placeholder,
  question,
  'aria-label': name,
  style,
  ...props
}: Props) {
  const { formatMessage } = useIntl();
  const sheet = useRef<DropdownSheetHandle>(null);
  // With no id, or one that is not among the options, this is undefined: the field then shows the
  // title and keeps its default state.
  const selected = options.find(({ id }) => id === selectedOptionId);
  // Serves twice: as the field's text while nothing is chosen, and as the title of the sheet.
  const title = placeholder ?? formatMessage(messages.placeholder);
  // The button's label is built from this too, as the inner field is hidden from screen readers:
  // the name "City" and the choice "Rome" are given as two lines.
  const text = selected?.value ?? title;
  return (
    <>
      <Pressable
        role="combobox"
        aria-label={name ? `${name}\n${text}` : text}
        aria-expanded={false}
        onPress={() => sheet.current?.open()}
        style={style}
      >
        <View aria-hidden pointerEvents="none">
          <TextInput
            {...props}
            state={selected ? TextInputState.SUCCESS : TextInputState.DEFAULT}
            value={text}
            editable={false}
            focusable={false}
            accessories={<Icon type={IconType.CHEVERON_DOWN} />}
          />
        </View>
      </Pressable>
      <Portal hostName="Root">
        <DropdownSelectionBottomSheet
          ref={sheet}
          title={title}
          question={question}
          options={options}
          selectedOptionId={selectedOptionId}
          onSelect={onSelect}
        />
      </Portal>
    </>
  );
}
