import { useTranslation } from 'react-i18next';
import { BUSINESS_URL } from '@/config/backends';
import { SignedInWebPage } from './SignedInWebPage';
import { useSuperAppScreen } from './useSuperAppScreen';

type Props = { route: { params?: { appName?: string } } };

export function BusinessTariffs({ route }: Props) {
  const { language } = useTranslation().i18n;
  const address = `${BUSINESS_URL}${language}/tariffs/`;
  const { pageTitle, autoLoginFunctionStringified } = useSuperAppScreen({ route, cookieProps: '', address });

  return (
    <SignedInWebPage
      pageTitle={pageTitle.replace('-', ' ')}
      address={address}
      autoLoginFunctionStringified={autoLoginFunctionStringified}
    />
  );
}
