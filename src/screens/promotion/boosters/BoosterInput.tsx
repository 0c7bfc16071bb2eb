/*
 * Joins a number field with its unit and error state, while the value, the validation and the
 * error element belong to the parent.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { UnitInput } from '@/components/forms/UnitInput';
import { UniqTestIdEnum } from '@/components/testIds';
import { useNumberField } from '@/hooks/useNumberField';
import { describedBy } from '@/platform/fieldError';

type Props = {
  /**
   * Points to the wrapping View, not to the text input inside it.
   */
  ref: Ref<View>;
  value: number;
  /**
   * The value may be undefined, so the parent has to handle a missing number.
   */
  onChange: (value?: number) => void;
  /** The error that is shown in the element with the id `errorId`. */
  error?: string;
  errorId: string;
};

/** The daily budget. */
export function BoosterInput({ ref, value, onChange, error, errorId }: Props) {
  const { t } = useTranslation();
  // These props are spread after the error props and win if both set the same one.
  const input = useNumberField({ value, onChange });

  return (
    <Field ref={ref}>
      <UnitInput
        unit="MDL"
        aria-label={t('booster_budget')}
        {...describedBy(errorId, error)}
        hasError={!!error}
        {...input}
        testID={UniqTestIdEnum.BOOSTER.DAILY_LIMIT_INPUT}
      />
    </Field>
  );
}

const Field = styled.View`
  flex-direction: row;
  width: 100%;
`;
