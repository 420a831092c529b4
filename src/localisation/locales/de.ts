export { de as dates } from 'date-fns/locale/de';
export { default as catalogue } from '../../../translations/de.json';
