import { type ComponentType, memo } from 'react';
import { ControlType } from '@/config/schemaTypes';
import { setAdFormVars } from '@/state/adForm';
import { isDrawn, numericInputTypes, textAreaFieldsTypes } from './controlTypes';
import { CreationCheckBox } from './fields/CreationCheckBox';
import { CreationDropDown } from './fields/CreationDropDown';
import { CreationTextArea } from './fields/CreationTextArea';
import { CreationContacts } from './fields/contacts/CreationContacts';
import { MapMarker } from './fields/MapMarker';
import { CreationNumericInput } from './fields/numbers/CreationNumericInput';
import { PhotoUpload } from './media/PhotoUpload';
import { VideoUpload } from './media/VideoUpload';
import type { FieldProps } from './types';

const widgets: { [type in ControlType]?: ComponentType<FieldProps> } = {
  ...Object.fromEntries(textAreaFieldsTypes.map((type) => [type, CreationTextArea])),
  ...Object.fromEntries(numericInputTypes.map((type) => [type, CreationNumericInput])),
  [ControlType.ControlTypeDropDownOptions]: CreationDropDown,
  [ControlType.ControlTypeCheckBox]: CreationCheckBox,
  [ControlType.ControlTypeContacts]: CreationContacts,
  [ControlType.ControlTypeLocationMapMarker]: MapMarker,
  [ControlType.ControlTypeUploadImages]: PhotoUpload,
  [ControlType.ControlTypeUploadVideos]: VideoUpload,
};

/** One control of the form, drawn after its type. */
export const FormItem = memo(function FormItem(props: FieldProps) {
  const Widget = widgets[props.field.type];
  return Widget && isDrawn(props.field, setAdFormVars().subcategory.id) ? <Widget {...props} /> : null;
});
