import { useEffect, useState } from 'react';
import { YandexAnalitycsEventType } from '@/analytics/events';
import { triggerYandexAnalyticsEvent } from '@/analytics/steps';
import { VersionsTypes } from '@/config/storageKeys';
import { useUpdateChecker } from '@/hooks/useUpdateChecker';
import { phoneStorage } from '@/platform/storage';
import { UpdateModal } from './UpdateModal';
import { useVersionData } from './useVersionData';

const store = (key: VersionsTypes, version: string) => {
  phoneStorage.setItem(key, version).catch(() => {});
};

/** Offers a newer version from the store once per start, unless the user has declined that version before. */
export function UpdatesChecker() {
  const { versionData, update } = useUpdateChecker();
  const { isNeeded, currentVersion, latestVersion } = versionData;
  // undefined until the storage has answered, null if no version was declined
  const [skippedVersion, setSkippedVersion] = useState<string | null>();
  const [isAccepted, setIsAccepted] = useState(false);
  const { loading: isSupportUnknown, notVisible: isSupported } = useVersionData();

  useEffect(() => {
    phoneStorage.getItem(VersionsTypes.SKIPPED).then(setSkippedVersion, () => setSkippedVersion(null));
  }, []);

  useEffect(() => {
    if (isNeeded === undefined) return;
    store(VersionsTypes.CURRENT, currentVersion);
    store(VersionsTypes.LATEST, latestVersion);
  }, [isNeeded, currentVersion, latestVersion]);

  const skip = () => {
    setSkippedVersion(latestVersion);
    store(VersionsTypes.SKIPPED, latestVersion);
    triggerYandexAnalyticsEvent(YandexAnalitycsEventType.SKIP_VERSION, {
      currentVersion,
      updateToVersion: latestVersion,
    });
  };

  const accept = () => {
    setIsAccepted(true);
    update();
  };

  const isOffered = !!isNeeded && skippedVersion !== undefined && skippedVersion !== latestVersion;
  // an unsupported version has a dialog of its own
  const mayChoose = !isSupportUnknown && isSupported;

  return (
    <UpdateModal
      modalVisibility={isOffered && !isAccepted && mayChoose}
      handleUpdate={accept}
      handleskipVersion={skip}
    />
  );
}
