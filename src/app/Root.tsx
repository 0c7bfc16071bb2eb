/*
 * Hands over the lazy parts, loaded with the start, before `Root` renders.
 */
import { setLazyParts } from '@/platform/lazyParts';
import * as lazyExports from './lazyExports';

setLazyParts(lazyExports);

export { App as Root } from './App';
