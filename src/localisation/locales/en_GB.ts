export { enGB as dates } from 'date-fns/locale/en-GB';
export { default as catalogue } from '../../../translations/en_GB.json';
