import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { UnitInput } from '@/components/forms/UnitInput';
import type { Unit } from '@/config/schemaTypes';
import { useNumberField } from '@/hooks/useNumberField';
import { textOf } from '@/i18n/textOf';

type Bound = 'from' | 'to';
type Props = Partial<Record<Bound, number>> & {
  /** Given if the filter has only one unit. */
  unit?: Unit;
  handleSelectValue: (value: number | undefined, key: Bound) => void;
  handleApplyRange: () => void;
};

export function RangeSelectorInputs({ handleSelectValue, handleApplyRange, from, to, unit }: Props) {
  return (
    <Row>
      <BoundInput
        name="from"
        value={from}
        unit={unit}
        onChange={(value) => handleSelectValue(value, 'from')}
        onSubmit={handleApplyRange}
      />
      <BoundInput
        name="to"
        value={to}
        unit={unit}
        onChange={(value) => handleSelectValue(value, 'to')}
        onSubmit={handleApplyRange}
      />
    </Row>
  );
}

type BoundProps = {
  name: Bound;
  value?: number;
  unit?: Unit;
  onChange: (value?: number) => void;
  onSubmit: () => void;
};

function BoundInput({ name, value, unit, onChange, onSubmit }: BoundProps) {
  const { t } = useTranslation();
  const field = useNumberField({
    value,
    onChange: (typed) => {
      if ((typed ?? 0) <= Number.MAX_SAFE_INTEGER) onChange(typed);
    },
  });

  // "from 0" leaves out no advert and looks like an empty field; "to 0" leaves out nearly all, so it stays in sight
  const hidesZero = name === 'from';
  const isZero = value === 0 && ['', '0'].includes(field.value);

  const handleText = (text: string) => {
    // deleting the digits of "100" from the front leaves a zero that the user can't see
    const isEmptied = hidesZero && text === '0' && field.value.length > 1;
    field.onChangeText(isEmptied ? '' : text);
  };

  return (
    <UnitInput
      unit={unit && textOf(t, unit)}
      placeholder={t(name)}
      {...field}
      value={isZero ? (hidesZero ? '' : '0') : field.value}
      onChangeText={handleText}
      onSubmitEditing={onSubmit}
    />
  );
}

const Row = styled.View`
  flex-direction: row;
  gap: 8px;
  margin: 8px 16px 16px;
`;
