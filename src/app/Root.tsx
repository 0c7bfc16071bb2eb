import { provideParts } from '@/platform/laterParts';
import * as later from './later';

provideParts(later);

export { App as Root } from './App';
