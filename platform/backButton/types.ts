/**
 * Asks `handler` at each press of the phone's back button; true from it means handled. The last one added is
 * asked first. Gives back the way to remove it.
 */
export type OnBackPress = (handler: () => boolean) => () => void;
