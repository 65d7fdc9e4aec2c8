export * from './styles';
export { instance } from './catalogue';
