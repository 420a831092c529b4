export { ptBR as dates } from 'date-fns/locale/pt-BR';
export { default as catalogue } from '../../../translations/pt_BR.json';
