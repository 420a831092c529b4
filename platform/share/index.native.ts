import { Share } from 'react-native';
import type { ShareText } from './types';

export const shareText: ShareText = async (message) => void (await Share.share({ message }));
