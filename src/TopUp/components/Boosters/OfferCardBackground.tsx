import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';

const innerLight = (offset: number) => `inset ${offset}px ${offset}px ${rem(4)}px rgba(252, 201, 250, 0.1)`;

export const OfferCardBackground = ({ borderRadius }: { borderRadius: number }) => (
  <LinearGradient
    colors={['rgb(50, 18, 75)', 'rgb(89, 33, 80)']}
    start={{ x: 1, y: 0 }}
    end={{ x: 0, y: 1 }}
    style={[styles.ground, { borderRadius }]}
  />
);

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    boxShadow: `${innerLight(2)}, ${innerLight(-2)}`,
    pointerEvents: 'none',
  },
});
