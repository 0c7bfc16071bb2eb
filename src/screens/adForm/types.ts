import type { Ref, RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import type { AdForm, AdFormControl, AdFormGroup, PackageForm } from '@/config/adFormTypes';
import type { AdPackage } from '@/paidServices/packages/packageList';

// What the form and its fields are given. The description and the values have their shapes in `config/adFormTypes.ts`.

/** What the last submit left: by feature id, "root" for the whole form, "package" and "agreement". */
export type FormErrors = { root?: { message?: string }; [place: string]: unknown };

export type FormListProps = {
  groups: AdFormGroup[];
  /** From `useAdForm`. */
  form: AdForm;
  packageForm: PackageForm;
  /** A new record after each submit: the list goes to the first error once for each record. */
  errors: FormErrors;
  /** Offered under the last group, beside the free one. */
  packages: AdPackage[];
  /** The advert is on its way as it stood: nothing can be changed until its answer. */
  isSaving?: boolean;
  /** The tab of the language that isn't the app's. */
  multiLangFieldRef?: Ref<View>;
};

/** The scrolling list round a field, which fields bring themselves into view with. */
export type FormScroll = {
  view: RefObject<ScrollView | null>;
  /** How far it is scrolled. */
  offset: RefObject<number>;
  /** Holds it still while something in it is dragged. */
  lock: (isLocked: boolean) => void;
};

/** What the widget of a control gets. */
export type FieldProps = {
  field: AdFormControl;
  /** A widget writes its own feature by `useFieldController`. */
  form: AdForm;
  /** For what a widget writes to other features. */
  setValue: AdForm['setValue'];
  setError: AdForm['setError'];
  scroll?: FormScroll;
};
