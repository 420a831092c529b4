/*
 * Opens the phone's share sheet: React Native's own for text alone, a package's for a picture with
 * text.
 */
import { Share } from 'react-native';
import PictureShare, { type ShareOptions } from 'react-native-share';
import { OS } from '../os';
import type { SharePicture, ShareText } from './types';

/**
 * The result is dropped, so a caller can't tell a shared text from a sheet that was closed.
 */
export const shareText: ShareText = async (message) => void (await Share.share({ message }));

export const sharePicture: SharePicture = async (message, url) => {
  const text = { type: 'text', content: message } as const;
  const options: ShareOptions =
    OS === 'ios'
      ? {
          url,
          title: message,
          activityItemSources: [
            { placeholderItem: text, item: { default: text }, linkMetadata: { title: message } },
          ],
        }
      : // Android may hand on no file from the package's other place for it.
        { message, url, title: message, useInternalStorage: true };
  // Closing the sheet without sharing then counts as no failure.
  await PictureShare.open({ ...options, failOnCancel: false });
};
