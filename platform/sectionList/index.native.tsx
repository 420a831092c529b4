/*
 * Hands all props on to React Native's list; the three settings after the spread win over the
 * caller's.
 */
import { SectionList as PhoneList } from 'react-native';
import type { SectionList as List } from './types';

export const SectionList: List = (props) => (
  <PhoneList {...props} stickySectionHeadersEnabled={false} maxToRenderPerBatch={4} windowSize={5} />
);
