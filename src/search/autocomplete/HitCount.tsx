import { useTranslation } from 'react-i18next';
import { VisuallyHidden } from '@/components/text/VisuallyHidden';

/** For screen readers: how many suggestions were found. */
export function HitCount({ count }: { count: number }) {
  const { t } = useTranslation();
  const word = t('suggestion_interval', { postProcess: 'interval', count });
  return <VisuallyHidden role="status">{`${count} ${word}`}</VisuallyHidden>;
}
