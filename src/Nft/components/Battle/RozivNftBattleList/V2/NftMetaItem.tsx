/*
 * Draws the power and the energy of a pair as two figures of the same build: an icon, a small
 * caption and a value. Both hand their parts to one private component, which also decides whether
 * the figure can be pressed.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, FormattedNumber } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { nftParamNames } from '../../../../constants';
import type { Legs } from '../../../../store/records';
import { EnergyContainerIcon, StepBoostIcon } from '../../../icons';

interface Props {
  icon: ReactNode;
  header: ReactNode;
  value?: ReactNode;
  /**
   * Without it the figure is disabled and has no button role, so it is not announced as something
   * to press.
   */
  onPress?: () => void;
}

/** One figure of a pair of legs. */
const NftMetaItem = ({ icon, header, value, onPress }: Props) => (
  <TouchableOpacity
    role={onPress && 'button'}
    activeOpacity={0.7}
    disabled={!onPress}
    onPress={onPress}
    style={styles.card}
  >
    {icon}
    <View style={styles.texts}>
      <TextStyles.FootnoteCaps numberOfLines={1} style={styles.header} testID={heroScreen.metaHeader}>
        {header}
      </TextStyles.FootnoteCaps>
      <TextStyles.BodyM numberOfLines={1} testID={heroScreen.metaValue}>
        {value}
      </TextStyles.BodyM>
    </View>
  </TouchableOpacity>
);

interface FigureProps {
  /**
   * Without legs the icon and the caption still show and only the value stays empty.
   */
  legs?: Pick<Legs, 'step_boost' | 'current_energy' | 'max_energy'>;
  onPress?: () => void;
}

/**
 * The number is an element, so it follows the user's locale; its key identifies it among the
 * pieces of the formatted message.
 */
export const Power = ({ legs, onPress }: FigureProps) => (
  <NftMetaItem
    icon={<StepBoostIcon size={38} testID={heroScreen.stepBoostIcon} />}
    header={<FormattedMessage {...nftParamNames.power} />}
    value={
      legs && (
        <FormattedMessage
          {...nftParamNames.powerValue}
          values={{ max: <FormattedNumber key="power" value={legs.step_boost} /> }}
        />
      )
    }
    onPress={onPress}
  />
);

/**
 * Passes w along with the numbers, for the part of the message that is set in the dimmer style.
 */
export const Energy = ({ legs, onPress }: FigureProps) => (
  <NftMetaItem
    icon={<EnergyContainerIcon size={38} testID={heroScreen.energyIcon} />}
    header={<FormattedMessage {...nftParamNames.energyBars} />}
    value={
      legs && (
        <FormattedMessage
          {...nftParamNames.energyValue}
          values={{ current: legs.current_energy, max: legs.max_energy, w }}
        />
      )
    }
    onPress={onPress}
  />
);

/**
 * The texts may shrink beside the icon, and each is cut to one line.
 */
const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rem(10), minHeight: rem(44) },
  texts: { flexShrink: 1 },
  header: { color: Colors.white60 },
  dim: { color: Colors.white60 },
});

/**
 * Must come after styles, which it reads while the module loads. Energy, further up, reads it only
 * when it renders.
 */
const w = chunk(TextStyles.BodyM, styles.dim);
