import { setPolyfills } from '@growthbook/growthbook-react';

// Flags of an earlier visit would hide what is set now; phones keep none either.
setPolyfills({ localStorage: undefined });
