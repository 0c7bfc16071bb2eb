import { memo } from 'react';
import { useController } from 'react-hook-form';
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Consent } from '@/components/forms/Consent';
import { Body2 } from '@/components/text/Typography';
import type { PackageForm } from '@/config/adFormTypes';
import { openRules } from '@/routes/openRules';

/** The check box for the consent to the rules. */
export const CreationRulesVerification = memo(function CreationRulesVerification({
  form,
}: {
  form: PackageForm;
}) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({
    control: form.control,
    name: 'agreement',
  });
  const { error } = fieldState;

  return (
    <Consent
      label={t('rules_agree')}
      isGiven={!!field.value}
      onToggle={() => field.onChange(!field.value)}
      error={error?.message}
    >
      <Trans
        i18nKey="block_ads_rules_text"
        components={{ 1: <RulesLink role="link" onPress={() => openRules()} $hasError={!!error} /> }}
      />
    </Consent>
  );
});

const RulesLink = styled(Body2)<{ $hasError: boolean }>`
  font-size: 13px;
  color: ${({ theme: { colors }, $hasError }) => ($hasError ? colors.orange : colors.blue)};
`;
