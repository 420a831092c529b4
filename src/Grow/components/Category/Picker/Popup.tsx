/*
 * Unfolds a menu of the available categories, with the current one marked by a sheen, a tick and
 * full white. It keeps no state: the parent says whether it is expanded and learns of each press
 * through onPress. The panel is see-through over a blur on iOS and opaque elsewhere.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { OS } from 'platform/os';
import { looks } from '../../shared/looks';
import { useAvailableCategories } from '../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../model/records';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { BlurView } from 'src/shared/ui/BlurView';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { Config, SHEEN } from './constants';

const messages = {
  header: { id: 'Grow.components.Category.Picker.Popup.header', defaultMessage: 'Jar categories' },
};

interface Props {
  category: JarProductCategory;
  expanded: boolean;
  /**
   * Called for the current category too, if that is the one pressed.
   */
  onPress: (category: JarProductCategory) => void;
}

/**
 * The rows are built even while the menu is folded, because useAvailableCategories is a hook and
 * has to run in each render. The constants further down are read only on rendering, when the
 * module has long been evaluated.
 */
export const Popup = ({ category, expanded, onPress }: Props) => (
  <Collapsable expanded={expanded} style={styles.hanging}>
    <View role="menu" style={[styles.panel, { backgroundColor: IS_BLURRED ? Colors.darkPurple80 : GROUND }]}>
      {IS_BLURRED && <BlurView blurAmount={16} style={StyleSheet.absoluteFill} />}
      <TextStyles.Footnote style={styles.header}>
        <FormattedMessage {...messages.header} />
      </TextStyles.Footnote>
      <View style={styles.separator} />
      {useAvailableCategories().map((offered) => {
        // The tick of the other rows is transparent rather than left out, so that all names have
        // the same width to wrap in.
        const isSelected = offered === category;
        return (
          <TouchableOpacity
            key={offered}
            role="menuitem"
            aria-selected={isSelected}
            onPress={() => onPress(offered)}
          >
            {isSelected && <LinearGradient colors={SHEEN} style={StyleSheet.absoluteFill} />}
            <View style={[looks.row, styles.item]}>
              <TextStyles.CalloutS style={[looks.shrink, !isSelected && styles.other]}>
                <FormattedMessage {...Config[offered]} />
              </TextStyles.CalloutS>
              <Icon type={IconType.TICK} color={isSelected ? Colors.white : 'transparent'} />
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  </Collapsable>
);

const IS_BLURRED = OS === 'ios';
/** Opaque: where nothing is blurred, the jars below would show through. */
const GROUND = '#1B0C3D';

/**
 * The panel is out of the flow, so unfolding it moves nothing below. Its top is 40 below that of
 * the picker, whose pill is 32 high. Hidden overflow cuts the blur and the sheen to the round
 * corners, and minHeight lets a name of two lines grow its row.
 */
const styles = StyleSheet.create({
  hanging: { position: 'absolute', top: 40, width: '100%', borderRadius: rem(16) },
  panel: {
    borderRadius: rem(16),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.white10,
  },
  header: { color: Colors.white60, paddingHorizontal: rem(16), paddingVertical: rem(10) },
  separator: { height: rem(1), backgroundColor: Colors.white10 },
  item: { minHeight: rem(44), paddingHorizontal: rem(16) },
  other: { color: Colors.white60 },
});
