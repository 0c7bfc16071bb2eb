import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { useTypedNumber } from '@/hooks/useTypedNumber';

type Bound = 'from' | 'to';
type Props = Partial<Record<Bound, number>> & {
  handleSelectValue: (value: number | undefined, key: Bound) => void;
  handleApplyRange: () => void;
};

export function RangeSelectorInputs({ handleSelectValue, handleApplyRange, from, to }: Props) {
  return (
    <Row>
      <BoundInput
        name="from"
        value={from}
        onChange={(value) => handleSelectValue(value, 'from')}
        onSubmit={handleApplyRange}
      />
      <BoundInput
        name="to"
        value={to}
        onChange={(value) => handleSelectValue(value, 'to')}
        onSubmit={handleApplyRange}
      />
    </Row>
  );
}

type BoundProps = { name: Bound; value?: number; onChange: (value?: number) => void; onSubmit: () => void };

function BoundInput({ name, value, onChange, onSubmit }: BoundProps) {
  const { t } = useTranslation();
  const field = useTypedNumber({
    value,
    onChange: (typed) => {
      if ((typed ?? 0) <= Number.MAX_SAFE_INTEGER) onChange(typed);
    },
  });

  return <StyledTextInput placeholder={t(name)} {...field} onSubmitEditing={onSubmit} />;
}

const Row = styled.View`
  flex-direction: row;
  gap: 8px;
  margin: 8px 16px 16px;
`;
