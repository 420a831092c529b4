import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onScreenshot } from 'platform/screenshots';

/** Calls back for each screenshot that is taken while the screen is in front. Keep the callback the same function. */
export function useDetectScreenshot(callback: () => void): void {
  useFocusEffect(useCallback(() => onScreenshot(callback), [callback]));
}
