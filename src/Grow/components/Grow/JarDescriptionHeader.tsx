/*
 * Draws the top strip of a jar's card: a picture on one side, the product name in the middle and
 * the yearly rate with its unit on the other side. All data comes in through props and no state is
 * kept, so memo can skip a redraw while these plain values stay equal. A deposit id switches the
 * strip to its legacy form, in which the row loses its lower rounding and a block of actions is
 * mounted right under it.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { JarDescriptionActionsCeFi } from './JarDescriptionActionsCeFi';

/**
 * The rate is already in percent and isn't scaled here: 12 reads as 12 and 12.346 as 12.35, since
 * the pattern keeps at most two decimals. The sign is a message of its own because it is drawn in
 * a smaller text style.
 */
const messages = {
  annualRatePercents: {
    id: 'Grow.components.Grow.JarDescriptionHeader.annualRatePercents',
    defaultMessage: '{amount, number, ::.##}',
  },
  percent: { id: 'Grow.components.Grow.JarDescriptionHeader.percent', defaultMessage: '%' },
  perYear: { id: 'Grow.components.Grow.JarDescriptionHeader.perYear', defaultMessage: 'per year' },
};

const GREEN = 'rgb(64, 216, 182)';

interface Props {
  isCompleted: boolean;
  /**
   * An empty string leaves the picture out, but its column keeps its width, so the name stays
   * where it is.
   */
  imageURI: string;
  name: string;
  annualRatePercents: number;
  /** The product is offered for a limited time. */
  limited: boolean;
  /** Names a legacy deposit, whose actions hang below the row. */
  depositId?: number;
}

/** The strip with which a jar's card begins: the product and its rate. */
export const JarDescriptionHeader = memo(function JarDescriptionHeader({
  isCompleted,
  imageURI,
  name,
  annualRatePercents,
  limited,
  depositId,
}: Props) {
  // Compared with undefined and not tested for truth, so an id of 0 still counts as legacy.
  // TypeScript follows this constant, which narrows depositId to a number where the actions are
  // mounted.
  const isLegacy = depositId !== undefined;
  // Takes effect on the border once the jar is completed. Before that the border is faint even for
  // a limited product, whose name is yellow in both cases.
  const completedColor = limited ? Colors.yellow : GREEN;
  return (
    <View style={styles.frame}>
      <View
        style={[
          styles.row,
          { borderColor: isCompleted ? completedColor : Colors.white10 },
          isLegacy && styles.square,
        ]}
        testID={`jarDescription-${name}`}
      >
        <View style={styles.side}>
          {!!imageURI && (
            <FastImage
              source={{ uri: imageURI }}
              resizeMode="contain"
              style={styles.image}
              testID={jarCreation.logo}
            />
          )}
        </View>
        <TextStyles.CalloutL
          style={[styles.name, limited && styles.limited]}
          testID={jarCreation.headerTitle}
        >
          {name}
        </TextStyles.CalloutL>
        <View style={styles.rate}>
          <TextStyles.TitleL testID={jarCreation.percentageValue}>
            <FormattedMessage {...messages.annualRatePercents} values={{ amount: annualRatePercents }} />
          </TextStyles.TitleL>
          <View>
            <TextStyles.CalloutM style={styles.unit} testID={jarCreation.percentageSymbol}>
              <FormattedMessage {...messages.percent} />
            </TextStyles.CalloutM>
            <TextStyles.Footnote style={styles.unit} testID={jarCreation.percentageRange}>
              <FormattedMessage {...messages.perYear} />
            </TextStyles.Footnote>
          </View>
        </View>
      </View>
      {isLegacy && <JarDescriptionActionsCeFi depositId={depositId} />}
    </View>
  );
});

/**
 * The frame clips its content to the same radius as the row. In the legacy form the row's lower
 * corners are square, and the clipping rounds the actions below instead, so both read as one
 * block.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: rem(16), overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: rem(64),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  square: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  side: { width: rem(56) },
  image: { width: rem(52), height: rem(56) },
  name: { flex: 1, textAlign: 'center', color: Colors.white80 },
  limited: { color: Colors.yellow },
  rate: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  unit: { lineHeight: rem(13), color: Colors.white80 },
});
