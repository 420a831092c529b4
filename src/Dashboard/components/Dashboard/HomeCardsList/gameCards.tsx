/*
 * Gives the three game views the column's spacing as their style, so that both home lists can
 * place them without props.
 */
import { PlayHubPromoView } from 'src/PlayHub/components/PlayHub/PlayHubPromoView';
import { HeroPromoView } from '../HeroPromoView';
import { cardSpacing } from '../HomeCard';
import { TriviaPromoView } from '../TriviaPromoView';

export const HeroPromoCard = () => <HeroPromoView style={cardSpacing} />;
export const PlayHubPromoCard = () => <PlayHubPromoView style={cardSpacing} />;
export const TriviaPromoCard = () => <TriviaPromoView style={cardSpacing} />;
