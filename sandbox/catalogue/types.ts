import type { Text } from '../store/types.ts';

export type CategoryType = 'CATEGORY' | 'GROUP' | 'SUBCATEGORY' | 'REDIRECT' | 'SYMLINK';

/** What an advert's drawn pictures show. */
export type Scene =
  | 'car'
  | 'truck'
  | 'moto'
  | 'wheel'
  | 'flat'
  | 'house'
  | 'land'
  | 'office'
  | 'phone'
  | 'laptop'
  | 'tv'
  | 'camera'
  | 'sofa'
  | 'appliance'
  | 'tool'
  | 'cloth'
  | 'shoe'
  | 'toy'
  | 'stroller'
  | 'dog'
  | 'cat'
  | 'tractor'
  | 'harvest'
  | 'bike'
  | 'book'
  | 'brush'
  | 'job'
  | 'box';

export type Category = {
  id: number;
  url: string;
  type: CategoryType;
  title: Text;
  /** File name of its vector picture on the media host. */
  icon: string;
  parentId: number | null;
  children: Category[];
  /** Only where adverts live: features beyond the common ones, and what the pictures show. */
  features: number[];
  scene: Scene;
  /** Targets of redirects and symlinks. */
  target: number | null;
  targetFilters: { featureId: number; optionId: number }[];
  /** Free adverts of one seller at a time. */
  freeAdverts: number;
  priceOptional: boolean;
  /** Somebody looks at each new advert before it is published. */
  isPremoderated: boolean;
};

export type Option = {
  id: number;
  title: Text;
  /** The option of the parent feature that this one belongs to. */
  parentId?: number;
  isTop?: boolean;
};

export type FeatureDefinition = {
  id: number;
  /** The gateway's `FeatureType` and `ControlType`. */
  type: string;
  control: string;
  title: Text;
  options: Option[];
  parentId?: number;
  childId?: number;
  units?: string[];
  required?: boolean;
  range?: { min: number; max: number };
  regexp?: string;
  tooltip?: Text;
  /** The search filter over it; several features may share one. */
  filter?: { id: number; type: string };
};
