/*
 * Offers the units a price can be for as an ordinary drop-down, by deriving a text feature from
 * the price's control. The choice is kept inside the price's own value, at "id.value.measurement",
 * so the drop-down gets that path along with the derived field and reads and writes there.
 */
import { memo, useMemo } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { AdFormControl } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { unitName } from '@/i18n/textOf';
import type { FieldProps } from '../../types';
import { CreationDropDown } from '../CreationDropDown';

/** The choice of what a starting price is for, such as an hour or a square metre. */
export const PriceMeasurement = memo(function PriceMeasurement({ field, form, setValue }: FieldProps) {
  const { t } = useTranslation();
  const { id } = field.feature;
  const path = `${id}.value.measurement` as const;
  const measurement = useWatch({ control: form.control, name: path });

  // With parentId null the options count as independent, so these units are shown without a
  // request to the server. The field is marked required only while nothing is chosen.
  const measurementField = useMemo(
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

  return <CreationDropDown field={measurementField} form={form} setValue={setValue} customFieldName={path} />;
});
