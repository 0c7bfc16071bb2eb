import { useTranslation } from 'react-i18next';
import { halvicSuperAppPages, superAppPages } from '@/config/superApps';
import type { Languages } from '@/i18n/i18n';
import { SignedInWebPage } from './SignedInWebPage';
import { useSuperAppScreen } from './useSuperAppScreen';

type Props = { route: { params?: { appName?: string } } };

export function SuperAppsScreen({ route }: Props) {
  const language = useTranslation().i18n.language as Languages;
  const named = ({ name }: { name: string }) => name === route.params?.appName;
  const vehicleCheck = halvicSuperAppPages.find(named);
  const address = (superAppPages.find(named) ?? vehicleCheck)?.link[language] ?? '';
  const { pageTitle, autoLoginFunctionStringified } = useSuperAppScreen({ route, address });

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
