import { useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { GET_APP_VERSION } from '@/api/rest/appVersion';
import { IS_IOS } from '@/config/device';
import { isNewerVersion } from '@/platform/appStore';
import { device } from '@/platform/device';
import { openExternal } from '@/routes/openExternal';

const isVersion = (text: string) => /^\d+(\.\d+)*$/.test(text);

/** False if either version is missing or invalid: only a clear answer may lock users out. */
export function isUnsupported(minimum: number | string | null | undefined, installed: string) {
  const required = String(minimum ?? '').trim();
  return isVersion(required) && isVersion(installed) && isNewerVersion(required, installed);
}

/** The server names a version ("2.4.1") for iPhones, and a build number for Android. */
const installedVersion = IS_IOS ? device.appVersion : device.buildNumber;

/** Whether the server still supports this version, and the texts and link of the dialog if it doesn't. */
export function useVersionData() {
  const { language } = useTranslation().i18n;
  const { data, loading, error } = useQuery(GET_APP_VERSION, { variables: { lang: language } });
  const { downloadAppLink, minSupportedVersion } = data?.getAppVersion ?? {};

  const minimum = IS_IOS ? minSupportedVersion?.ios : minSupportedVersion?.android;

  return {
    loading,
    notVisible: loading || !!error || !isUnsupported(minimum, installedVersion),
    onPressUpdate: () => openExternal(IS_IOS ? downloadAppLink?.ios : downloadAppLink?.android),
    title: minSupportedVersion?.title,
    subtitle: minSupportedVersion?.subtitle,
    titleButton: minSupportedVersion?.titleButton,
  };
}
