import type { Text, View } from 'react-native';

/** For the browser sides of modules: there, the ref of a mounted view is its element. */
export const toElement = (view: View | Text | null) => view as unknown as HTMLElement;
