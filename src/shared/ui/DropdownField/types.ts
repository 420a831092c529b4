export interface DropdownChoice {
  id: string;
  /** The text that is shown. */
  value: string;
}
