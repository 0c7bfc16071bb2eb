import type { TextKey } from '@/i18n/textOf';

const byNumber: Record<number, TextKey> = {
  1: 'BLOCK_REASON_IRRELEVANT_CATEGORY',
  2: 'BLOCK_REASON_COMMERCIAL_AD',
  3: 'BLOCK_REASON_CONTACTS_MISMATCH',
  4: 'BLOCK_REASON_INVALID_TITLE',
  5: 'BLOCK_REASON_ILLEGAL',
  6: 'BLOCK_REASON_PHONE_NOT_SET',
  7: 'BLOCK_REASON_BRAND_MISMATCH',
  8: 'BLOCK_REASON_MIXED_AD_TYPE',
  9: 'BLOCK_REASON_MAIN_PHOTO',
  10: 'BLOCK_REASON_TAGS',
  11: 'BLOCK_REASON_DUPLICATE_AD',
};
const keys = Object.values(byNumber);

/**
 * Why moderation has blocked an advert; undefined for unknown reasons. The older services send a number, the gateway
 * a text key.
 */
export const knownBlockReason = (reason?: string | number | null): TextKey | undefined =>
  keys.find((key) => key === reason) ?? byNumber[Number(reason)];

export const blockReasonText = (reason?: string | number | null): TextKey =>
  knownBlockReason(reason) ?? 'ad_is_blocked';
