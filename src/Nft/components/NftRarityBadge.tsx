import type { StyleProp, ViewStyle } from 'react-native';
import { heroScreen } from 'src/shared/testIds';
import { isRarity, RarityDrawing } from './icons';

const testIds = {
  common: heroScreen.commonBadge,
  rare: heroScreen.rareBadge,
  epic: heroScreen.epicBadge,
};

interface Props {
  rarity: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Legs of a rarity that this build doesn't know have no badge. */
export const NftRarityBadge = ({ rarity, style }: Props) =>
  isRarity(rarity) && <RarityDrawing rarity={rarity} style={style} testID={testIds[rarity]} />;
