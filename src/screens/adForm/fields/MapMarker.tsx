/*
 * Shows the advert's address as one button that leads to the map screen. The text is put together
 * from three form values: the place itself, the street and the house number. The map route
 * receives the current place together with the form's setValue.
 */
import { memo } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { FieldLabel } from '@/components/forms/FieldParts';
import { FeatureTypeId } from '@/config/adForm';
import type { MapLocation } from '@/config/adFormTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import type { FieldProps } from '../types';
import { FieldTooltip } from './FieldTooltip';
import { useFieldController } from './useFieldController';

/** The advert's address. Pressing it opens a map to choose the place. */
export const MapMarker = memo(function MapMarker({ field, form, setValue }: FieldProps) {
  const { t } = useTranslation();
  const { title, tooltip, validator, feature } = field;
  // May be empty before a place is chosen. The map then gets an empty object instead.
  const { value, formError } = useFieldController<MapLocation>(form, `${feature.id}.value`);
  // Watched, so the button follows the address fields. Both must be filled, or the button asks for
  // an address even if a place exists. The place's own addrText comes first; without it, street
  // "Main" and number "5" are joined.
  const [street, houseNumber] = useWatch({
    control: form.control,
    name: [`${FeatureTypeId.STREET}.value`, `${FeatureTypeId.NUMBER_STREET}.value`],
  }) as (string | null | undefined)[];
  const error = formError?.message;

  return (
    <Field>
      <FieldLabel title={`${title}:`} isRequired={validator.required} hasError={!!error}>
        <FieldTooltip title={title} description={tooltip.translated} />
      </FieldLabel>
      <FilterItemButton
        isRegion
        expandable
        title={street && houseNumber ? value?.addrText || `${street}  ${houseNumber}` : t('add_address')}
        isRequired={validator.required}
        error={error}
        action={() =>
          openRoute(ScreenNamesEnum.MAP, {
            mapData: { featureId: feature.id, currentFeature: value ?? {}, mapType: 'add' },
            setValue,
          })
        }
      />
    </Field>
  );
});

const Field = styled.View`
  margin-bottom: 8px;
`;
