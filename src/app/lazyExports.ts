// Everything that the home screen doesn't render at first, for `lazyPart('Name')` in any room. Keep it one file: the bundler
// moves code that two lazy scripts share into the start.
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
