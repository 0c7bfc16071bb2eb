import { useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { GET_APP_VERSION } from '@/api/rest/appVersion';
import { IS_IOS } from '@/config/device';
import { isNewerVersion } from '@/platform/appStore';
import { device } from '@/platform/device';
import { openExternal } from '@/routes/openExternal';

const isVersion = (text: string) => /^\d+(\.\d+)*$/.test(text);

/** Only a clear answer may lock people out: a minimum that says nothing, or no known version, never does. */
export function isUnsupported(minimum: number | string | null | undefined, installed: string) {
  const required = String(minimum ?? '').trim();
  return isVersion(required) && isVersion(installed) && isNewerVersion(required, installed);
}

/** iPhones are told by version ("2.4.1"), Android phones by build number. */
const installedVersion = IS_IOS ? device.appVersion : device.buildNumber;

/** Whether the server still supports this app, and how to get one that it does. */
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
