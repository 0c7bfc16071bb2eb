import { advertResolvers } from './advert.ts';
import type { Resolvers } from './context.ts';
import { searchResolvers } from './search.ts';
import { texts } from './texts.ts';

export const resolvers: Resolvers[] = [texts, advertResolvers, searchResolvers];
