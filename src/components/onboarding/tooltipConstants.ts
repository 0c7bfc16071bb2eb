/** Storage keys of one-time tooltips, for how often and when they were shown. */
export enum TooltipKeysEnum {
  AD_CREATION = 'adCreation',
  EDIT_PACKAGES = 'editPackages',
  SEARCH_CATEGORY = 'searchCategory',
}

export const thirtyDaysInMilliseconds = 30 * 24 * 60 * 60 * 1000;

/** Room for the bubble's arrow between a tooltip and its target. */
export const tooltipOnboardingArrowSize = 20;
