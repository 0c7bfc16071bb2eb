// Everything that the home screen doesn't draw at first, for `lazyPart('Name')` of any room. One file on purpose: whatever
// two scripts of the browser share, the bundler puts back into the start.
export { PhotoCarousel } from '@/adverts/cards/shared/PhotoCarousel';
export { BadgeComponent } from '@/components/labels/BadgeComponent';
export { screenFor } from '@/navigation/screens';
export * as errorReports from '@/platform/errorReports';
export { OnboardingHome } from '@/screens/home/tour/OnboardingHome';
export { AutocompleteModal } from '@/search/autocomplete/AutocompleteModal';
export { ActionQueueWatcher } from './ActionQueueWatcher';
export { AppGallery } from './AppGallery';
export { HardUpdateModal } from './updates/HardUpdateModal';
export { UpdatesChecker } from './updates/UpdatesChecker';
