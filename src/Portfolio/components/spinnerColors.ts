import { OS } from 'platform/os';
import { Colors } from 'src/shared/design';

/** For the portfolio's `PullToRefresh`. Android draws its spinner on a disc. */
export const spinnerColors =
  OS === 'android' ? { colors: [Colors.black], progressBackgroundColor: Colors.white } : undefined;
