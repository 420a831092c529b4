/*
 * Lists the button's variants as plain prop objects and renders them below one live button. Only
 * that first button has state: pressing it flips its loading flag. A new variant needs just
 * another entry in the list.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { StepsIcon } from 'src/shared/ui/StepsIcon';
import {
  ButtonHPaddingSize,
  ButtonType,
  ButtonVPaddingSize,
  IconPosition,
  TastyButton,
} from 'src/shared/ui/TastyButton';
import { Page } from '../Shelf';

/**
 * Taken from the component itself, so an entry with a prop the button doesn't accept fails type
 * checking.
 */
type Props = ComponentProps<typeof TastyButton>;

/**
 * One element serves several entries. React elements are only descriptions, so each button still
 * mounts an icon of its own.
 */
const icon = <StepsIcon width={rem(16)} height={rem(20)} />;
/**
 * Passes the label as an element instead of a string, so that its colour is set here. The
 * secondary entries use it.
 */
const dark = (text: string) => (
  <TextStyles.CalloutS style={{ color: Colors.darkPurple }}>{text}</TextStyles.CalloutS>
);

/**
 * The entry with an icon and no children shows the button without a label, and the long label
 * shows how text wraps next to an icon.
 */
const states: Props[] = [
  { children: 'Claim' },
  { children: 'Icon before', icon },
  { children: 'Icon after', icon, iconPosition: IconPosition.RIGHT },
  { icon },
  { children: 'A label that needs more than one line', icon },
  { children: 'Disabled', icon, disabled: true },
  { children: 'Loading', loading: true },
  { children: 'Loading and disabled', loading: true, disabled: true },
  { children: dark('Secondary'), type: ButtonType.SECONDARY },
  {
    children: dark('Small secondary'),
    type: ButtonType.SECONDARY,
    vPaddingSize: ButtonVPaddingSize.SMALL,
    hPaddingSize: ButtonHPaddingSize.SMALL,
    style: { width: rem(146) },
  },
];

/**
 * The index can serve as key because the list is constant: nothing is added, removed or reordered
 * while the page is shown.
 */
export default function TastyButtons() {
  // Belongs to the first button alone. The loading entries in the list have the flag fixed and
  // don't follow it.
  const [isLoading, setLoading] = useState(false);
  return (
    <Page>
      <View style={styles.column}>
        <TastyButton loading={isLoading} onPress={() => setLoading(!isLoading)} testID="toggle">
          Press to load
        </TastyButton>
        {states.map((props, index) => (
          <TastyButton key={index} {...props} />
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { padding: rem(8), gap: rem(28) },
});
