export { ar as dates } from 'date-fns/locale/ar';
export { default as catalogue } from '../../../translations/ar.json';
