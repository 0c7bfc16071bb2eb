/*
 * Opens the page of one super app, found by the name in the route parameters, in the interface
 * language. The address feeds useSuperAppScreen, which gives back the title and the sign-in
 * script. That script stays undefined until the sign-in cookie has been read, and SignedInWebPage
 * gets it as it is.
 */
import { useTranslation } from 'react-i18next';
import { ScreenNamesEnum } from '@/config/screenNames';
import { halvicSuperAppPages, superAppPages } from '@/config/superApps';
import type { Languages } from '@/i18n/i18n';
import { useScreenParams } from '@/routes/useScreenParams';
import { SignedInWebPage } from './SignedInWebPage';
import { useSuperAppScreen } from './useSuperAppScreen';

export function SuperAppsScreen() {
  const { appName } = useScreenParams(ScreenNamesEnum.SUPER_APPS_SCREEN);
  const language = useTranslation().i18n.language as Languages;
  const named = ({ name }: { name: string }) => name === appName;
  const vehicleCheck = halvicSuperAppPages.find(named);
  // The first list wins if both have the name. An unknown name or a language without a link gives
  // an empty address.
  const address = (superAppPages.find(named) ?? vehicleCheck)?.link[language] ?? '';
  const { pageTitle, autoLoginFunctionStringified } = useSuperAppScreen({ appName, address });

  // Only a name from the second list brings a language cookie; otherwise `cookie` is undefined.
  return (
    <SignedInWebPage
      pageTitle={pageTitle}
      address={address}
      cookie={vehicleCheck && `language=${language}`}
      autoLoginFunctionStringified={autoLoginFunctionStringified}
      userAgentSuffix="TavloApp"
    />
  );
}
