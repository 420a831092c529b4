import { heroScreen } from 'src/shared/testIds';
import { isRarity, RarityDrawing } from './icons';

const testIds = {
  common: heroScreen.commonBadge,
  rare: heroScreen.rareBadge,
  epic: heroScreen.epicBadge,
};

/** Legs of a rarity that this build doesn't know have no badge. */
export const NftRarityBadge = ({ rarity }: { rarity: string | undefined }) =>
  isRarity(rarity) && <RarityDrawing rarity={rarity} testID={testIds[rarity]} />;
