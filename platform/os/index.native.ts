import { Platform } from 'react-native';
import type { OS as SystemName } from './types';

export const OS: SystemName = Platform.OS === 'ios' ? 'ios' : 'android';
