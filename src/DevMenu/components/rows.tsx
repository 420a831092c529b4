/*
 * Draws the rows of the developer menu. Row lays out a label with something at its end, and the
 * value and switch rows build on it. The rows keep no state in React: values come in as props and
 * changes go out through callbacks, so the caller has to pass the new value back for a switch to
 * follow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { Switch } from 'src/shared/ui/Switch';

/**
 * The label takes all the free width, which pushes the children to the far end.
 */
const Row = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <TextStyles.BodyL style={styles.label}>{label}</TextStyles.BodyL>
    {children}
  </View>
);

export const ValueRow = ({ label, value }: { label: string; value: string }) => (
  <Row label={label}>
    <TextStyles.CalloutL>{value}</TextStyles.CalloutL>
  </Row>
);

interface SwitchProps {
  label: string;
  value: boolean;
  /** Without it the switch only shows the value. */
  onChange?: (value: boolean) => void;
}

export const SwitchRow = ({ label, value, onChange }: SwitchProps) => (
  <Row label={label}>
    <Switch accessibilityLabel={label} value={value} disabled={!onChange} onValueChange={onChange} />
  </Row>
);

interface ButtonProps {
  label: string;
  isPrimary?: boolean;
  onPress: () => void;
}

export const ButtonRow = ({ label, isPrimary, onPress }: ButtonProps) => (
  <View style={styles.button}>
    <Button
      type={isPrimary ? ButtonType.PRIMARY : ButtonType.SECONDARY}
      color={ButtonColor.WHITE}
      size={ButtonSize.SMALL}
      onPress={onPress}
    >
      {label}
    </Button>
  </View>
);

/** The staging host's address, with its number to be edited in place. */
export function StagingRows({ number, onChange }: { number: number; onChange: (number: number) => void }) {
  // The split drops the placeholder: "a{number}b" gives "a" and "b". A host without one gives
  // itself and an empty end.
  const [start, end = ''] = buildSettings.stagingApiHost.split('{number}');
  const edit = (text: string) => {
    // Runs on each keystroke: typing 12 reports 1, then 12. An emptied field gives NaN, which is
    // dropped like 0, so the last number stays in force while the user retypes. The field is
    // uncontrolled and keeps showing what was typed.
    const typed = parseInt(text, 10);
    if (typed) onChange(typed);
  };
  return (
    <>
      <Row label="API base url:" />
      <View style={styles.address}>
        <TextStyles.BodyS>{start}</TextStyles.BodyS>
        <TextInput
          aria-label="Staging number"
          allowFontScaling={false}
          defaultValue={String(number)}
          inputMode="numeric"
          returnKeyType="done"
          onChangeText={edit}
          style={styles.field}
        />
        <TextStyles.BodyS>{end}/wallet</TextStyles.BodyS>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16), minHeight: rem(48) },
  label: { flex: 1 },
  button: { marginVertical: rem(6) },
  address: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(4) },
  field: {
    width: rem(48),
    height: rem(44),
    borderRadius: rem(8),
    backgroundColor: Colors.white10,
    color: Colors.white,
    textAlign: 'center',
  },
});
