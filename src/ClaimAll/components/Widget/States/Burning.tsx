import { StyleSheet, View } from 'react-native';
import background from 'assets/images/claim/bg_burning.webp';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { GlowingWarningIcon } from '../../WarningIcon';
import { Action } from '../Action';
import type { OfferProps } from './Active';
import { Balance } from './Balance';
import { BurningFooterCopies } from './BurningFooterCopies';
import { BurningFooterTimer } from './BurningFooterTimer';
import { Column, FACE_RADIUS, Face, Row, Title } from './Face';

const messages = {
  title: { id: 'ClaimAll.components.Widget.States.Burning.title', defaultMessage: 'Unclaimed Balance' },
};

export const Burning = ({ total, isCtaDisabled, onPress }: OfferProps) => (
  <View>
    <Face source={background} style={styles.upper}>
      <GradientBorderedView
        colors={[Colors.white10, 'rgb(230, 170, 54)']}
        startPoint={{ x: 0, y: 0 }}
        endPoint={{ x: 0, y: 1 }}
        borderTopStartRadius={FACE_RADIUS}
        borderTopEndRadius={FACE_RADIUS}
        style={styles.border}
      >
        <Row>
          <GlowingWarningIcon />
          <Column>
            <Title message={messages.title} />
            <Balance total={total} />
          </Column>
          <Action disabled={isCtaDisabled} onPress={onPress} />
        </Row>
      </GradientBorderedView>
    </Face>
    <LinearGradient
      colors={['rgb(247, 207, 81)', 'rgb(229, 170, 54)']}
      start={[0, 0]}
      end={[1, 0]}
      style={styles.footer}
    >
      <BurningFooterCopies />
      <BurningFooterTimer />
    </LinearGradient>
  </View>
);

const styles = StyleSheet.create({
  upper: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  border: { borderWidth: 1 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(10),
    paddingHorizontal: rem(16),
    borderBottomLeftRadius: rem(FACE_RADIUS),
    borderBottomRightRadius: rem(FACE_RADIUS),
  },
});
