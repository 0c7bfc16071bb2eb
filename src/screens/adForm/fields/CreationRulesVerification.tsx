import { memo } from 'react';
import { useController } from 'react-hook-form';
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import RadioButton from '@/components/buttons/RadioButton';
import { Body2 } from '@/components/text/Typography';
import type { PackageForm } from '@/config/adFormTypes';
import { openRules } from '@/routes/openRules';
import { FieldError } from './FieldParts';

/** Nothing is published without consent to the rules. */
export const CreationRulesVerification = memo(function CreationRulesVerification({
  form,
}: {
  form: PackageForm;
}) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({
    control: form.control,
    name: 'agreement',
    rules: { required: t('rules_agree') },
  });
  const { error } = fieldState;

  return (
    <Field>
      <Row>
        <RadioButton
          isSelected={!!field.value}
          onPress={() => field.onChange(!field.value)}
          accessibilityLabel={t('rules_agree')}
        />
        <Consent $hasError={!!error}>
          <Trans
            i18nKey="block_ads_rules_text"
            components={{ 1: <RulesLink role="link" onPress={() => openRules()} $hasError={!!error} /> }}
          />
        </Consent>
      </Row>
      {!!error && <FieldError>{error.message}</FieldError>}
    </Field>
  );
});

const Field = styled.View`
  margin: 16px 0;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Consent = styled(Body2)<{ $hasError: boolean }>`
  flex-shrink: 1;
  font-size: 13px;
  color: ${({ theme: { colors }, $hasError }) => ($hasError ? colors.red : colors.labelColor2)};
`;

const RulesLink = styled(Body2)<{ $hasError: boolean }>`
  font-size: 13px;
  color: ${({ theme: { colors }, $hasError }) => ($hasError ? colors.orange : colors.blue)};
`;
