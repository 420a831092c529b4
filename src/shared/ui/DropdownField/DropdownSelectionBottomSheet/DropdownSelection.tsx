import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, CloseButton, Colors, TextStyles, rem } from 'src/shared/design';
import type { DropdownChoice } from '../types';
import { DropdownOption, OptionPosition } from './DropdownOption';

const messages = {
  button: {
    id: 'shared.ui.DropdownField.DropdownSelectionBottomSheet.DropdownSelection.button',
    defaultMessage: 'Select',
  },
};

const getPosition = (index: number, count: number): OptionPosition => {
  if (count === 1) return OptionPosition.SINGLE;
  if (index === 0) return OptionPosition.FIRST;
  return index === count - 1 ? OptionPosition.LAST : OptionPosition.MIDDLE;
};

interface Props {
  title: string;
  question?: string;
  options: readonly DropdownChoice[];
  selectedOptionId?: string;
  onSelect: (id: string) => void;
  onConfirm: () => void;
  onClose: () => void;
}

export const DropdownSelection = ({
  title,
  question,
  options,
  selectedOptionId,
  onSelect,
  onConfirm,
  onClose,
}: Props) => (
  <View style={styles.content}>
    <TextStyles.TitleS role="heading" style={styles.title}>
      {title}
    </TextStyles.TitleS>
    {!!question && <TextStyles.BodyM style={styles.question}>{question}</TextStyles.BodyM>}
    <View role="radiogroup" style={styles.options}>
      {options.map(({ id, value }, index) => (
        <DropdownOption
          key={id}
          title={value}
          selected={id === selectedOptionId}
          position={getPosition(index, options.length)}
          onPress={() => onSelect(id)}
        />
      ))}
    </View>
    <Button color={ButtonColor.WHITE} disabled={!selectedOptionId} onPress={onConfirm}>
      <FormattedMessage {...messages.button} />
    </Button>
    <View style={styles.cross}>
      <CloseButton onPress={onClose} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: rem(16), padding: rem(16), paddingTop: rem(24) },
  title: { marginHorizontal: rem(40), textAlign: 'center' },
  question: { textAlign: 'center', color: Colors.white80 },
  options: { gap: rem(4) },
  cross: { position: 'absolute', top: rem(14), end: rem(8) },
});
