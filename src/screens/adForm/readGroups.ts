/*
 * Turns the server's groups into the form's own types, filling in what the server may leave out.
 * The values of all controls are gathered first, across groups, so a field can be given its
 * parent's choice even if the parent comes later or in another group. Missing groups give an empty
 * list.
 */
import type { AdFormControl, AdFormGroup, ChosenOption } from '@/config/adFormTypes';
import {
  type Ad_FormControl,
  type Ad_FormControlGroup,
  ControlGroupCollapseOption,
  ControlType,
  FeatureType,
} from '@/config/schemaTypes';

/** The server's description of the form, with defaults for missing members. */
export function readGroups(groups?: Ad_FormControlGroup[] | null): AdFormGroup[] {
  const values = new Map(
    groups
      ?.flatMap(({ controls }) => controls ?? [])
      .map(({ feature, value }) => [feature?.id, value?.value]),
  );
  // Gives the id of the option chosen in a field: 12 for a stored { translated, value: 12 },
  // undefined if nothing is chosen.
  const choiceOf = (id?: number | null) => (values.get(id ?? undefined) as ChosenOption | null)?.value;

  return (groups ?? []).map(({ title, collapsed, controls }) => ({
    title: title ?? '',
    collapsed: collapsed ?? ControlGroupCollapseOption.ControlGroupCollapseOptionUnspecified,
    controls: (controls ?? []).flatMap((control) => readControl(control, choiceOf) ?? []),
  }));
}

/**
 * A missing limit becomes 0, so it can't be told from a limit that the server sent as 0.
 */
function readControl(
  { feature, validator, ...control }: Ad_FormControl,
  choiceOf: (id?: number | null) => ChosenOption['value'] | undefined,
): AdFormControl | undefined {
  // The caller's flatMap turns this into no entry, so a control without a feature disappears from
  // its group.
  if (!feature) return undefined;
  return {
    type: control.type ?? ControlType.ControlTypeUnspecified,
    title: control.title ?? '',
    tooltip: { translated: control.tooltip?.translated ?? '' },
    validator: {
      required: !!validator?.required,
      regexp: validator?.regexp ?? '',
      range: { min: validator?.range?.min ?? 0, max: validator?.range?.max ?? 0 },
    },
    value: { value: control.value?.value },
    units: control.units ?? [],
    priceModes: control.priceModes ?? [],
    measurements: control.measurements ?? [],
    bargain: !!control.bargain,
    downPayment: !!control.downPayment,
    feature: {
      id: feature.id,
      type: feature.type ?? FeatureType.FeatureUnspecified,
      parentId: feature.parentId ?? null,
      parentChoice: choiceOf(feature.parentId),
      options: feature.options ?? [],
    },
  };
}
