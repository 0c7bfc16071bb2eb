import type { Text } from '../store/types.ts';

export type CategoryType = 'CATEGORY' | 'GROUP' | 'SUBCATEGORY' | 'REDIRECT' | 'SYMLINK';

/** The subject of an advert's drawn photos. */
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
  /** Only for subcategories: the ids of features beyond the common ones. */
  features: number[];
  scene: Scene;
  /** Targets of redirects and symlinks. */
  target: number | null;
  targetFilters: { featureId: number; optionId: number }[];
  /** The number of free adverts that a seller may have at a time. */
  freeAdverts: number;
  priceOptional: boolean;
  /** New adverts are checked by a moderator before they are published. */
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
  /**
   * Set it for a new feature of a subcategory that has seeded adverts. Its seeded values then have random numbers of their
   * own. Otherwise those adverts would get other sellers, places and states.
   */
  isAddedLater?: true;
  /** The search filter for this feature; several features may share one. */
  filter?: { id: number; type: string };
};
