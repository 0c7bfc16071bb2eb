import type { Ref, RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import type { AdForm, AdFormControl, AdFormGroup, PackageForm } from '@/config/adFormTypes';
import type { AdPackage } from '@/paidServices/packages/packageList';

// The props of the form and its fields. The types of its description and values are in `config/adFormTypes.ts`.

/** The errors of the last submit by feature id, "root" for the whole form, "package" and "agreement". */
export type FormErrors = { root?: { message?: string }; [key: string]: unknown };

export type FormListProps = {
  groups: AdFormGroup[];
  /** From `useAdForm`. */
  form: AdForm;
  packageForm: PackageForm;
  /** A new object after each submit: for each one, the list scrolls to the first error. */
  errors: FormErrors;
  /** All but the free one. */
  packages: AdPackage[];
  /** Nothing can be changed until the save is answered. */
  isSaving?: boolean;
  /** The tab of the language that the app isn't in. */
  multiLangFieldRef?: Ref<View>;
};

/** The list around a field. */
export type FormScroll = {
  view: RefObject<ScrollView | null>;
  /** The scroll position. */
  offset: RefObject<number>;
  /** Stops scrolling while something in the list is dragged. */
  lock: (isLocked: boolean) => void;
};

/** The props of a control's widget. */
export type FieldProps = {
  field: AdFormControl;
  /** A widget changes its own feature by `useFieldController`. */
  form: AdForm;
  /** For changes of other features. */
  setValue: AdForm['setValue'];
  setError: AdForm['setError'];
  scroll?: FormScroll;
};
