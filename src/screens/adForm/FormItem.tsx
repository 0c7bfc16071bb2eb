/*
 * Chooses the component that draws a control by the control's type, or draws nothing when isShown
 * refuses it. All widgets take the same props, which pass through unchanged, so a new kind of
 * control needs only a widget and an entry in the table.
 */
import { type ComponentType, memo } from 'react';
import { ControlType } from '@/config/schemaTypes';
import { setAdFormVars } from '@/state/adForm';
import { isShown, type ShownType } from './controlTypes';
import { CreationCheckBox } from './fields/CreationCheckBox';
import { CreationDropDown } from './fields/CreationDropDown';
import { CreationTextArea } from './fields/CreationTextArea';
import { CreationContacts } from './fields/contacts/CreationContacts';
import { MapMarker } from './fields/MapMarker';
import { CreationNumericInput } from './fields/numbers/CreationNumericInput';
import { PhotoUpload } from './media/PhotoUpload';
import { VideoUpload } from './media/VideoUpload';
import type { FieldProps } from './types';

/**
 * The Record type demands an entry for each ShownType, so a type added there without a widget
 * fails the type check. Several types may share one widget.
 */
const widgets: Record<ShownType, ComponentType<FieldProps>> = {
  [ControlType.ControlTypeTextboxTextCapitalize]: CreationTextArea,
  [ControlType.ControlTypeHtmlTextareaText]: CreationTextArea,
  [ControlType.ControlTypeTextareaText]: CreationTextArea,
  [ControlType.ControlTypeTextboxText]: CreationTextArea,
  [ControlType.ControlTypeTextboxNumeric]: CreationNumericInput,
  [ControlType.ControlTypeTextboxNumericMeasurement]: CreationNumericInput,
  [ControlType.ControlTypeTextboxFloat]: CreationNumericInput,
  [ControlType.ControlTypePrice]: CreationNumericInput,
  [ControlType.ControlTypeDropDownOptions]: CreationDropDown,
  [ControlType.ControlTypeCheckBox]: CreationCheckBox,
  [ControlType.ControlTypeContacts]: CreationContacts,
  [ControlType.ControlTypeLocationMapMarker]: MapMarker,
  [ControlType.ControlTypeUploadImages]: PhotoUpload,
  [ControlType.ControlTypeUploadVideos]: VideoUpload,
};

/** One control of the form. */
export const FormItem = memo(function FormItem(props: FieldProps) {
  // The variable is read without a subscription: a change of subcategory takes effect here only
  // when something else redraws the item.
  if (!isShown(props.field, setAdFormVars().subcategory.id)) return null;
  // The cast relies on the check above. A type without an entry would give undefined, and React
  // throws when it is asked to draw that.
  const Widget = widgets[props.field.type as ShownType];
  return <Widget {...props} />;
});
