import { memo, useMemo } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { AdFormControl } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { unitName } from '@/i18n/textOf';
import type { FieldProps } from '../../types';
import { CreationDropDown } from '../CreationDropDown';

/** What a starting price is for: an hour, a square metre. */
export const PriceMeasurement = memo(function PriceMeasurement({ field, form, setValue }: FieldProps) {
  const { t } = useTranslation();
  const { id } = field.feature;
  const path = `${id}.value.measurement` as const;
  const measurement = useWatch({ control: form.control, name: path });

  const derived = useMemo(
    (): AdFormControl => ({
      ...field,
      title: t('price_for'),
      validator: { ...field.validator, required: !measurement },
      feature: {
        id,
        type: FeatureType.FeatureText,
        parentId: null,
        options: field.measurements.map((unit) => ({
          id: unit,
          title: { translated: unitName(t, unit) },
        })),
      },
    }),
    [field, id, measurement, t],
  );

  return <CreationDropDown field={derived} form={form} setValue={setValue} customFieldName={path} />;
});
