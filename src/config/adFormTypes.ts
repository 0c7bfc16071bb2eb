import type { UseFormReturn } from 'react-hook-form';
import type { ControlGroupCollapseOption, ControlType, FeatureType, PriceMode, Unit } from './schemaTypes';

// The server describes the advert's form: groups of controls, each of which edits one feature of the advert.

export type AdFormOption = {
  id: number | string;
  /** Among the popular ones, which come first. */
  isTop?: boolean | null;
  title?: { translated?: string | null } | null;
};

export type AdFormControl = {
  /** Decides how the control is drawn; many types aren't drawn at all. */
  type: ControlType;
  title: string;
  tooltip: { translated: string };
  /** A bound of 0 is none. */
  validator: { required: boolean; regexp: string; range: { min: number; max: number } };
  /** What the server holds for the feature. The form takes it once, when it is loaded. */
  value: { value: unknown };
  /** The first one is the default, here and in the price modes. */
  units: Unit[];
  priceModes: PriceMode[];
  /** What a starting price may be given for. */
  measurements: Unit[];
  bargain: boolean;
  downPayment: boolean;
  feature: {
    id: number;
    type: FeatureType;
    /** The feature whose choice decides which options this one has. */
    parentId: number | null;
    /** What was chosen there when the server listed the options. */
    parentChoice?: number | string;
    options: AdFormOption[];
  };
};

export type AdFormGroup = {
  /** Different for each group of a form. */
  title: string;
  collapsed: ControlGroupCollapseOption;
  controls: AdFormControl[];
};

/** Titles and descriptions. The phone edits "ro" and "ru"; "en" comes from the server. */
export type TextByLanguage = { ro?: string; ru?: string; en?: string };

/** Stands for a choice; without one the value is "". */
export type ChosenOption = { value: number | string; translated?: string | null };

/** Plain numbers too are kept in a record. */
export type NumberValue = {
  /** A text in drafts of earlier versions. */
  value?: number | string | null;
  unit?: Unit;
};

export type PriceValue = NumberValue & {
  mode?: PriceMode;
  /** Counts only in the mode "PM_FROM". */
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
  /** In the order in which they were switched on. */
  phone_numbers: string[];
  /** Buyers can only write. */
  without_number: boolean;
};

export type AdVideo = { video_url: string; thumbnail_url: string };
export type VideosValue = { videos?: AdVideo[] };

/** What `value` holds for each type of feature that the form can edit; photos are a list of stored file names. */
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

/** The form's values by feature id. All that a feature's field edits lies at "id.value" or below. */
// biome-ignore lint/suspicious/noExplicitAny: its shape follows the feature's type, see `ValueOf`
export type AdFormValues = Record<string, { type: FeatureType; value?: any }>;

export type AdForm = UseFormReturn<AdFormValues>;

/** The second form of the screen: the package and the consent to the rules. */
export type PackageFormValues = { agreement: boolean; package: { id: string; autoRenew: boolean } };

export type PackageForm = UseFormReturn<PackageFormValues>;
