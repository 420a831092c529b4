/** The phone systems that the app knows. In a browser the app behaves as on Android. */
export type OS = 'ios' | 'android';
