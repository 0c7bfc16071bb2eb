import type { UseFormReturn } from 'react-hook-form';
import type { ControlGroupCollapseOption, ControlType, FeatureType, PriceMode, Unit } from './schemaTypes';

// The server describes the advert's form: groups of controls, each of which edits one feature of the advert.

export type AdFormOption = {
  id: number | string;
  /** Whether it is one of the popular options, which come first. */
  isTop?: boolean | null;
  title?: { translated?: string | null } | null;
};

export type AdFormControl = {
  /** Decides how the control is rendered. Many types aren't rendered at all. */
  type: ControlType;
  title: string;
  tooltip: { translated: string };
  /** A limit of 0 means no limit. */
  validator: { required: boolean; regexp: string; range: { min: number; max: number } };
  /** The stored value, which the form reads once, when it is loaded. */
  value: { value: unknown };
  /** The first unit is the default, as is the first price mode. */
  units: Unit[];
  priceModes: PriceMode[];
  /** The units for which a starting price can be given, as for a square metre. */
  measurements: Unit[];
  bargain: boolean;
  downPayment: boolean;
  feature: {
    id: number;
    type: FeatureType;
    /** The feature whose choice decides which options this one has. */
    parentId: number | null;
    /** The parent's choice for which the server sent these options. */
    parentChoice?: number | string;
    options: AdFormOption[];
  };
};

export type AdFormGroup = {
  /** Unique within the form. */
  title: string;
  collapsed: ControlGroupCollapseOption;
  controls: AdFormControl[];
};

/** A title or description. The app edits "ro" and "ru"; "en" is only set by the server. */
export type TextByLanguage = { ro?: string; ru?: string; en?: string };

/** The chosen option. Without a choice the value is "". */
export type ChosenOption = { value: number | string; translated?: string | null };

/** A number with its unit, if it has one. */
export type NumberValue = {
  /** A string in drafts of earlier versions. */
  value?: number | string | null;
  unit?: Unit;
};

export type PriceValue = NumberValue & {
  mode?: PriceMode;
  /** Only used in the mode "PM_FROM". */
  measurement?: Unit | '';
  bargain?: boolean;
  down_payment?: number;
};

export type MapLocation = {
  lat?: number;
  lon?: number;
  zoom?: number;
  pitch?: number;
  bearing?: number;
  /** The locality at that place. */
  id?: string | number;
  /** The address as the form shows it. */
  addrText?: string;
  center_lat?: number;
  center_lon?: number;
};

export type ContactsValue = {
  /** In the order in which the seller switched them on. */
  phone_numbers: string[];
  /** Buyers can only send messages. */
  without_number: boolean;
};

export type AdVideo = { video_url: string; thumbnail_url: string };
export type VideosValue = { videos?: AdVideo[] };

/** The type of `value` for each type of feature that the form can edit. Photos are a list of stored file names. */
export type ValueOf = {
  [FeatureType.FeatureTitle]: TextByLanguage;
  [FeatureType.FeatureBody]: TextByLanguage;
  [FeatureType.FeatureText]: string;
  [FeatureType.FeatureOptions]: ChosenOption | '';
  [FeatureType.FeatureOfferType]: ChosenOption | '';
  [FeatureType.FeatureInt]: NumberValue;
  [FeatureType.FeatureFloat]: NumberValue;
  [FeatureType.FeatureIntUnit]: NumberValue;
  [FeatureType.FeatureFloatUnit]: NumberValue;
  [FeatureType.FeaturePrice]: PriceValue;
  [FeatureType.FeatureBoolean]: boolean;
  [FeatureType.FeatureMapPoint]: MapLocation;
  [FeatureType.FeatureContacts]: ContactsValue;
  [FeatureType.FeatureImages]: string[];
  [FeatureType.FeatureVideos]: VideosValue;
};

/** The form's values by feature id. A feature's fields edit "id.value" or parts of it. */
// biome-ignore lint/suspicious/noExplicitAny: its shape follows the feature's type, see `ValueOf`
export type AdFormValues = Record<string, { type: FeatureType; value?: any }>;

export type AdForm = UseFormReturn<AdFormValues>;

/** The second form of the screen: the package and the consent to the rules. */
export type PackageFormValues = { agreement: boolean; package: { id: string; autoRenew: boolean } };

export type PackageForm = UseFormReturn<PackageFormValues>;
