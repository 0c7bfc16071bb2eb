/*
 * Provides the remote flags and banners to the tree below, which renders with the defaults at once
 * and again when the values arrive.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { RemoteConfig } from '@/config/services';
import { firstScreenShown } from '@/platform/firstScreen';
import { fetchRemoteConfig } from '@/platform/remoteConfig';
import { DefaultFirebaseContext, FirebaseContext } from '@/state/contexts';

/** Loads the remote configuration once per start. The defaults stay unless all values arrive. */
export function FirebaseProvider({ children }: { children: ReactNode }) {
  const [config, setConfig] = useState(DefaultFirebaseContext);

  useEffect(() => {
    firstScreenShown.then(fetchRemoteConfig).then(
      ({
        [RemoteConfig.STORIES]: stories,
        [RemoteConfig.SUPER_APP]: superApp,
        [RemoteConfig.MARKETPLACE_BANNERS]: banners,
      }) => {
        // This asks whether the entries exist, not what they hold: a flag that is switched off
        // still passes. One missing entry discards all three, and a failed fetch ends in the empty
        // handler below.
        if (!stories || !superApp || !banners) return;
        setConfig({
          [RemoteConfig.STORIES]: stories.asBoolean(),
          [RemoteConfig.SUPER_APP]: superApp.asBoolean(),
          [RemoteConfig.MARKETPLACE_BANNERS]: banners.asString(),
        });
      },
      () => {},
    );
  }, []);

  return <FirebaseContext.Provider value={config}>{children}</FirebaseContext.Provider>;
}
