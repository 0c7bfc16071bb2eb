import { askStore } from './storeAnswer';

export const checkStoreVersion = askStore;
