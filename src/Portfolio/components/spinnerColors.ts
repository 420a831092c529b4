import { OS } from 'platform/os';
import { Colors } from 'src/shared/design';

/**
 * The colours of the portfolio's `PullToRefresh`. Android draws its spinner on a disc, as does the browser, which reads
 * the tint.
 */
export const spinnerColors =
  OS === 'android'
    ? { colors: [Colors.black], tintColor: Colors.black, progressBackgroundColor: Colors.white }
    : undefined;
