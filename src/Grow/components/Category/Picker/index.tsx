/*
 * Shows the current category in a pill and hangs the menu of categories below it. Both the
 * category and the expanded state belong to the parent: a press on the pill asks for the opposite
 * state, and a press in the menu goes through choose. Nothing changes on screen until the parent
 * passes new props.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { looks } from '../../shared/looks';
import { JarProductCategory } from '../../../model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { Config, SHEEN } from './constants';
import { Popup } from './Popup';

interface Props {
  category: JarProductCategory;
  expanded: boolean;
  onExpanded: (expanded: boolean) => void;
  onChange: (category: JarProductCategory) => void;
}

/** The title of the category screen, which unfolds to the list of all categories. */
export function Picker({ category, expanded, onExpanded, onChange }: Props) {
  // Tracks the choice, folds the menu and then reports the category. Nothing compares it with the
  // current one, so choosing that again is tracked and reported as well.
  const choose = (chosen: JarProductCategory) => {
    analytics.trackEvent(event.CATEGORY_PICKER_CHANGED, { category: chosen });
    onExpanded(false);
    onChange(chosen);
  };
  return (
    <View style={styles.picker}>
      <TouchableOpacity
        role="button"
        aria-expanded={expanded}
        onPress={() => onExpanded(!expanded)}
        style={touchReach(6)}
        testID="categoryPicker"
      >
        <LinearGradient colors={SHEEN} style={styles.pill}>
          <TextStyles.Footnote numberOfLines={1} style={[TextStyles.BoldFont, looks.shrink]}>
            <FormattedMessage {...Config[category]} />
          </TextStyles.Footnote>
          <Icon type={IconType.CHEVERON_DOWN} />
        </LinearGradient>
      </TouchableOpacity>
      <Popup category={category} expanded={expanded} onPress={choose} />
    </View>
  );
}

/**
 * The width is fixed for the menu's sake, which takes 100% of it; otherwise the menu would be as
 * narrow as the pill. The pill shrinks to its text and cuts a long name to one line.
 */
const styles = StyleSheet.create({
  picker: { alignItems: 'center', alignSelf: 'center', width: rem(200) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: 32,
    paddingStart: rem(16),
    paddingEnd: rem(12),
    borderRadius: 16,
  },
});
