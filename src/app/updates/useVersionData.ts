import { useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { GET_APP_VERSION } from '@/api/rest/appVersion';
import { IS_IOS } from '@/config/constants';
import { device } from '@/platform/device';
import { isNewerVersion } from '@/platform/storeAnswer';
import { openExternal } from '@/routes/openExternal';

const isVersion = (text: string) => /^\d+(\.\d+)*$/.test(text);

/** iPhones are told by version ("2.4.1"), Android phones by build number. */
const installedVersion = IS_IOS ? device.appVersion : device.buildNumber;

/** Whether the server still supports this app. Only a clear answer may lock people out. */
export function useVersionData() {
  const { language } = useTranslation().i18n;
  const { data, loading, error } = useQuery(GET_APP_VERSION, { variables: { lang: language } });
  const { downloadAppLink, minSupportedVersion } = data?.getAppVersion ?? {};

  const required = String((IS_IOS ? minSupportedVersion?.ios : minSupportedVersion?.android) ?? '').trim();
  const isRequired =
    isVersion(required) && isVersion(installedVersion) && isNewerVersion(required, installedVersion);

  return {
    notVisible: loading || !!error || !isRequired,
    onPressUpdate: () => openExternal(IS_IOS ? downloadAppLink?.ios : downloadAppLink?.android),
    title: minSupportedVersion?.title,
    subtitle: minSupportedVersion?.subtitle,
    titleButton: minSupportedVersion?.titleButton,
  };
}
