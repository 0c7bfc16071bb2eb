/*
 * Draws the complaint form in four states: with reasons to choose from, with an error in place of
 * the reasons, after a failed attempt to send, and once sent. The shared props are spread first,
 * so that a case can override them, as the last one does with isSent.
 */
import { useTranslation } from 'react-i18next';
import { Case } from '@/components/gallery/Case';
import { ComplaintForm } from './ComplaintForm';

const nothing = () => {};

function Cases() {
  const { t } = useTranslation();
  const form = {
    name: '',
    loading: false,
    isSent: false,
    repeat: async () => {},
    onSend: nothing,
    onClose: nothing,
  };
  // The position becomes the id, and !!id makes reason 0 need neither text nor pictures, while
  // reason 1 needs both.
  const reasons = [
    'Preț greșit',
    'Înșelătorie: vânzătorul cere bani înainte și nu mai răspunde la telefon',
  ].map((title, id) => ({ id, title, descriptionRequired: !!id, allowedFiles: true, requiredFiles: !!id }));

  return (
    <>
      <Case isWide name="reasons">
        <ComplaintForm {...form} reasons={reasons} />
      </Case>
      <Case isWide name="without reasons">
        <ComplaintForm {...form} reasons={[]} error={new Error()} />
      </Case>
      <Case isWide name="failed">
        <ComplaintForm {...form} reasons={reasons.slice(0, 1)} failure={t('error')} />
      </Case>
      <Case isWide name="sent">
        <ComplaintForm {...form} reasons={[]} isSent />
      </Case>
    </>
  );
}

export const entry = { title: 'ComplaintForm', Cases };
