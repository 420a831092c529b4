export { ja as dates } from 'date-fns/locale/ja';
export { default as catalogue } from '../../../translations/ja.json';
