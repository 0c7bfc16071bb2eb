import { useTranslation } from 'react-i18next';
import { Unseen } from '@/components/text/Unseen';

/** How much has been found for the typed text. */
export function HitCount({ count }: { count: number }) {
  const { t } = useTranslation();
  return (
    <Unseen role="status">{`${count} ${t('suggestion_interval', { postProcess: 'interval', count })}`}</Unseen>
  );
}
