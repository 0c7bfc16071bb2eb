import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';

type Props = { from: string; to: string; handleSelectValue: (text: string, key: 'from' | 'to') => void };

// beyond it a number loses its last digits
const MAX_DIGITS = 15;

export function RangeSelectorInputs({ handleSelectValue, ...texts }: Props) {
  const { t } = useTranslation();

  return (
    <Row>
      {(['from', 'to'] as const).map((key) => (
        <StyledTextInput
          key={key}
          keyboardType="number-pad"
          inputMode="numeric"
          maxLength={MAX_DIGITS}
          placeholder={t(key)}
          value={texts[key] === '0' ? '' : texts[key]}
          onChangeText={(text) => handleSelectValue(text, key)}
        />
      ))}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  gap: 8px;
  margin: 8px 16px 16px;
`;
