/*
 * Builds the top row of a tab from three pieces that know nothing of each other: the caller puts a
 * tab and, if wanted, an information button into the layout as its children. No state is shared;
 * the label, the icon and the press handler all come in through props. The row sets the vertical
 * padding, while the tab brings its own side margins.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { InformationIcon } from './InformationIcon';

const messages = {
  information: { id: 'shared.ui.Heading.information', defaultMessage: 'Information' },
};

const Layout = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[styles.layout, style]}>{children}</View>
);

/**
 * Both the tab and its label may shrink, so a long heading gives way to its neighbours in the row
 * instead of pushing them out.
 */
const Tab = ({ icon, children }: { icon?: ReactNode; children: ReactNode }) => (
  <View style={styles.tab} testID={general.headingLayout}>
    {icon && (
      <View style={styles.icon} testID={general.headingIcon}>
        {icon}
      </View>
    )}
    <FittedLine
      as={TextStyles.TitleM}
      role="heading"
      maxFontSizeMultiplier={1.2}
      style={styles.label}
      testID={general.headingLabel}
    >
      {children}
    </FittedLine>
  </View>
);

/**
 * Pinned to the end edge by default, where it takes no room in the row and may lie over a long
 * heading. With `isAbsolute` false it takes its place in the row's flow.
 */
function InfoIcon({ isAbsolute = true, onPress }: { isAbsolute?: boolean; onPress: () => void }) {
  const intl = useIntl();
  return (
    <LinearGradient
      colors={[Colors.darkPurple80, Colors.darkPurple30]}
      style={[styles.info, isAbsolute && styles.absolute]}
    >
      <TouchableOpacity
        role="button"
        aria-label={intl.formatMessage(messages.information)}
        onPress={onPress}
        style={styles.reach}
        testID={general.infoIcon}
      >
        <InformationIcon />
      </TouchableOpacity>
    </LinearGradient>
  );
}

/** The row at the top of a tab: a `Layout` that holds a `Tab` and whatever stands at its end. */
export const Heading = { Layout, Tab, InfoIcon };

const styles = StyleSheet.create({
  layout: { flexDirection: 'row', alignItems: 'center', paddingVertical: rem(8) },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    marginStart: rem(16),
    marginEnd: rem(8),
    height: rem(36),
    borderRadius: rem(18),
  },
  icon: { marginEnd: rem(10) },
  label: { flexShrink: 1 },
  info: {
    end: 0,
    padding: rem(12),
    paddingEnd: rem(16),
    borderTopStartRadius: rem(100),
    borderBottomStartRadius: rem(100),
    overflow: 'hidden',
  },
  absolute: { position: 'absolute' },
  reach: touchReach(rem(10)),
});
