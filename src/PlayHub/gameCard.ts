import type { StyleProp, ViewStyle } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import type { PlayCard, PlaySectionType } from './config';
import { playHubEvent } from './events';

/** What a game's card is given, in the hub and on the home screen. */
export interface GameCardProps {
  style?: StyleProp<ViewStyle>;
  /** Absent on the home screen. */
  playHubSection?: PlaySectionType;
}

/** A press counts for the hub where the card stands in it, else for the game, if that has an event. */
export function trackGameCard(card: PlayCard, section: PlaySectionType | undefined, ownEvent?: string): void {
  if (section) analytics.trackEvent(playHubEvent.CARD_CLICKED, { section, card });
  else if (ownEvent) analytics.trackEvent(ownEvent);
}
