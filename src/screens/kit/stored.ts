export { store, stored, storedList } from '../../base/stored';
