import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { openRoute } from '@/routes/openRoute';
import { parseCustomDeeplink } from '@/routes/searchOfLink';

const { MAIN_TABS, HOME_TAB, DEEPLINK_NAVIGATION } = ScreenNamesEnum;

/** Links to the site's lists and categories end here, since no route matches them: opens them as a search. */
function useParseDeeplinkPath() {
  const { path = '' } = useRoute();
  const leaveScreen = useLeaveScreen();

  useEffect(() => {
    leaveScreen(() => {
      const search = parseCustomDeeplink(path);
      if (search) openRoute([MAIN_TABS, HOME_TAB, DEEPLINK_NAVIGATION], search);
    });
  }, [path, leaveScreen]);
}

export function NotFoundByLinks() {
  useParseDeeplinkPath();
  return <LoadingIndicator size="small" />;
}
