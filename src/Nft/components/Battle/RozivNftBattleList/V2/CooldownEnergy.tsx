import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { EnergyIcon } from '../../../icons';
import { OfferTimer } from '../../../OfferTimer';

const messages = {
  energy: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.CooldownEnergy.energy',
    defaultMessage: '+1{energy_icon}',
  },
  energyAddingDescription: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.CooldownEnergy.energyAddingDescription',
    defaultMessage: 'will be restored in',
  },
};

/** It stands between two buttons, and would cover their names in large text. */
const fixed = { maxFontSizeMultiplier: 1 };

interface Props {
  cooldowns?: readonly number[];
  /** Shows the clock at 0 when there is no cooldown. */
  showZero?: boolean;
  onTimeUp?: () => void;
}

/** Counts down to the next unit of energy. */
export function CooldownEnergy({ cooldowns = [], showZero = false, onTimeUp }: Props) {
  const isNarrow = useIsNarrow();
  const endsAt = cooldowns[0] ?? (showZero ? 0 : undefined);
  if (endsAt === undefined) return null;
  return (
    <View style={styles.banner}>
      <LinearGradient
        colors={['rgba(24, 20, 41, 0)', 'rgba(24, 20, 41, 0.85)']}
        style={[styles.upper, isNarrow && styles.narrow]}
      >
        <TextStyles.CalloutM {...fixed}>
          <FormattedMessage
            {...messages.energy}
            values={{ energy_icon: <EnergyIcon key="icon" size={10} style={styles.icon} /> }}
          />
        </TextStyles.CalloutM>
        <TextStyles.Footnote {...fixed}>
          <FormattedMessage {...messages.energyAddingDescription} />
        </TextStyles.Footnote>
      </LinearGradient>
      <View style={styles.lower}>
        <OfferTimer endsAt={endsAt} onTimeUp={onTimeUp} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: rem(12), overflow: 'hidden' },
  upper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    paddingHorizontal: rem(16),
    paddingVertical: rem(6),
  },
  narrow: { paddingHorizontal: rem(8) },
  icon: { marginStart: rem(2), transform: [{ translateY: rem(1.5) }] },
  lower: {
    alignItems: 'center',
    paddingVertical: rem(6),
    borderTopWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: 'rgba(24, 20, 41, 0.85)',
  },
});
