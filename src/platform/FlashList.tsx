/** Phones' screen readers read by position on the screen, so cells may be in any order. */
export { FlashList } from '@shopify/flash-list';
