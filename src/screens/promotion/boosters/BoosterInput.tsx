import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { UniqTestIdEnum } from '@/components/testIds';
import { Subtitle2 } from '@/components/text/Typography';
import { useTypedNumber } from '@/hooks/useTypedNumber';

type Props = { value: number; onChange: (value?: number) => void; hasError: boolean };

/** The daily budget. */
export function BoosterInput({ value, onChange, hasError }: Props) {
  const { t } = useTranslation();
  const input = useTypedNumber({ value, onChange });

  return (
    <Field>
      <Amount
        aria-label={t('booster_budget')}
        aria-invalid={hasError}
        hasError={hasError}
        {...input}
        testID={UniqTestIdEnum.BOOSTER.DAILY_LIMIT_INPUT}
      />
      <Currency pointerEvents="none">MDL</Currency>
    </Field>
  );
}

const Field = styled.View`
  flex-direction: row;
  align-items: center;
  width: 100%;
`;

const Amount = styled(StyledTextInput)`
  padding-right: 56px;
`;

const Currency = styled(Subtitle2)`
  position: absolute;
  right: 12px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
