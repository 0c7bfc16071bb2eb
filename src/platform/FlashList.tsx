/** Phones' screen readers go by what stands above what. */
export { FlashList } from '@shopify/flash-list';
