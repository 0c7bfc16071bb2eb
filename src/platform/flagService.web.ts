import { setPolyfills } from '@growthbook/growthbook-react';
import { appFetch } from './fetch';

// Without storage, as on phones: stored flags of an earlier visit would hide the present ones.
setPolyfills({ fetch: appFetch, localStorage: undefined });
