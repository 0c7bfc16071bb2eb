import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { webDomainPrefixes } from '@/config/linking';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { openExternal } from '@/routes/openExternal';
import { openRoute } from '@/routes/openRoute';
import { parseCustomDeeplink } from './siteSearch';

const { MAIN_TABS, HOME_TAB, DEEPLINK_NAVIGATION } = ScreenNamesEnum;

/**
 * Every page of the site without a screen of its own leads here: its lists and categories go on as a search, the others
 * are read on the site.
 */
function useParseDeeplinkPath() {
  const { path = '' } = useRoute();
  const leaveScreen = useLeaveScreen();

  useEffect(() => {
    leaveScreen(() => {
      const search = parseCustomDeeplink(path);
      if (search) openRoute([MAIN_TABS, HOME_TAB, DEEPLINK_NAVIGATION], search);
      else if (path) openExternal(`${webDomainPrefixes[0]}/${path.replace(/^\/+/, '')}`);
    });
  }, [path, leaveScreen]);
}

export function NotFoundByLinks() {
  useParseDeeplinkPath();
  return <LoadingIndicator size="small" />;
}
