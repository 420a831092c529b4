export enum Period {
  WEEK = 'week',
  MONTH = 'month',
  YEAR = 'year',
}
