/*
 * Opens the tariffs page of the business site in the app's current language, with the title and
 * sign-in script that useSuperAppScreen supplies.
 */
import { useTranslation } from 'react-i18next';
import { BUSINESS_URL } from '@/config/backends';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { SignedInWebPage } from './SignedInWebPage';
import { useSuperAppScreen } from './useSuperAppScreen';

export function BusinessTariffs() {
  const { appName } = useScreenParams(ScreenNamesEnum.BUSINESS_TARIFFS);
  const { language } = useTranslation().i18n;
  // BUSINESS_URL has to end with a slash, as the language follows it directly, for example
  // "ro/tariffs/".
  const address = `${BUSINESS_URL}${language}/tariffs/`;
  const { pageTitle, autoLoginFunctionStringified } = useSuperAppScreen({
    appName,
    cookieProps: '',
    address,
  });

  return (
    <SignedInWebPage
      pageTitle={pageTitle.replace('-', ' ')}
      address={address}
      autoLoginFunctionStringified={autoLoginFunctionStringified}
    />
  );
}
