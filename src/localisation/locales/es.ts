export { es as dates } from 'date-fns/locale/es';
export { default as catalogue } from '../../../translations/es.json';
