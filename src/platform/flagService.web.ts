import { setPolyfills } from '@growthbook/growthbook-react';
import { appFetch } from './fetch';

// Flags of an earlier visit would hide what is set now; phones keep none either.
setPolyfills({ fetch: appFetch, localStorage: undefined });
