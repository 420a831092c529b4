import { useRef, useState } from 'react';
import { screenEvent } from 'src/RewardsV2/events';
import { analytics } from 'src/shared/analytics/analytics';
import type { LayoutHandle } from '../components/shared/sections';

/** Ties the pills of a list to its layout. `tab` names the list in events. */
export function useSectionSelection(tab: 'win' | 'buy' | 'history', sections: { key: string }[]) {
  const scrollRef = useRef<LayoutHandle>(null);
  const [chosen, setSelectedType] = useState<string>();
  const selectedType = (sections.find(({ key }) => key === chosen) ?? sections[0])?.key;

  const onPillPress = (key: string) => {
    analytics.trackEvent(screenEvent.ANCHOR_CLICKED, { tab, anchor: key });
    scrollRef.current?.scrollToSection(key);
    setSelectedType(key);
  };

  return { scrollRef, selectedType, setSelectedType, onPillPress };
}
