export { NotBuiltScreen as SelectionList } from './NotBuiltScreen';
