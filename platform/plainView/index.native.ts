import { View } from 'react-native';
import type { PlainView as Plain } from './types';

export const PlainView: Plain = View;
