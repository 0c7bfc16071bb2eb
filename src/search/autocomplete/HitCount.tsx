import { useTranslation } from 'react-i18next';
import { Unseen } from '@/components/text/Unseen';

/** For screen readers: how many suggestions were found. */
export function HitCount({ count }: { count: number }) {
  const { t } = useTranslation();
  const word = t('suggestion_interval', { postProcess: 'interval', count });
  return <Unseen role="status">{`${count} ${word}`}</Unseen>;
}
