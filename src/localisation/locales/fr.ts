export { fr as dates } from 'date-fns/locale/fr';
export { default as catalogue } from '../../../translations/fr.json';
