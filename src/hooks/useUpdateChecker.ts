import { useEffect, useState } from 'react';
import { YandexAnalitycsEventType } from '@/analytics/events';
import { triggerYandexAnalyticsEvent } from '@/analytics/steps';
import { firstScreenShown } from '@/platform/firstScreen';
import { checkStoreVersion } from '@/platform/storeVersion';
import { openExternal } from '@/routes/openExternal';

type VersionData = { isNeeded?: boolean; currentVersion: string; latestVersion: string; storeUrl: string };

let answer: Promise<VersionData> | undefined;

/** One request for all screens until the app restarts. After a failure the next screen sends another. */
const checkOnce = () => {
  answer ??= checkStoreVersion().catch((error) => {
    answer = undefined;
    throw error;
  });
  return answer;
};

/** Whether the store has a newer version of the app. `isUpdateNeeded` is undefined until the store answers. */
export function useUpdateChecker() {
  const [versionData, setVersionData] = useState<VersionData>({
    currentVersion: '',
    latestVersion: '',
    storeUrl: '',
  });

  useEffect(() => {
    firstScreenShown.then(checkOnce).then(setVersionData, () => {});
  }, []);

  const update = () => {
    const { storeUrl, currentVersion, latestVersion } = versionData;
    openExternal(storeUrl);
    triggerYandexAnalyticsEvent(YandexAnalitycsEventType.UPDATE_APP, {
      currentVersion,
      updateToVersion: latestVersion,
    });
  };

  return { versionData, isUpdateNeeded: versionData.isNeeded, update };
}
