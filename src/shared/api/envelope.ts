/** What the maker's servers wrap every answer in. */
export interface Envelope<Data, Meta = object> {
  data: Data;
  meta: Meta;
}
