export { UIWrapper as Root } from './UIWrapper';
