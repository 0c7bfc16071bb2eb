/*
 * Draws the "messages only" switch and, while it is on, a notice below it; the state belongs to
 * the parent, which passes isOn and changes it in onToggle.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import Alert from '@/components/windows/Alert';

export function ContactOnlyMessages({ isOn, onToggle }: { isOn: boolean; onToggle: () => void }) {
  const { t } = useTranslation();

  return (
    <>
      <FilterItemButton title={t('without_number')} switcherAction={onToggle} switcherValue={isOn} />
      {isOn && (
        <Note>
          <Alert text={t('ad_phones_info')} />
        </Note>
      )}
    </>
  );
}

const Note = styled.View`
  margin: 8px -16px 0;
`;
