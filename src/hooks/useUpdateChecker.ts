import { useEffect, useState } from 'react';
import { YandexAnalitycsEventType } from '@/analytics/events';
import { triggerYandexAnalyticsEvent } from '@/analytics/steps';
import { firstScreenShown } from '@/platform/firstScreen';
import { checkStoreVersion } from '@/platform/storeVersion';
import { openExternal } from '@/routes/openExternal';

type VersionData = { isNeeded?: boolean; currentVersion: string; latestVersion: string; storeUrl: string };

let answer: Promise<VersionData> | undefined;

/** Asks once a start, however many screens want to know; after a failure the next screen asks again. */
const checkOnce = () => {
  answer ??= checkStoreVersion().catch((error) => {
    answer = undefined;
    throw error;
  });
  return answer;
};

/** Whether the store holds a newer version of the app: unknown until it answers. */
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
