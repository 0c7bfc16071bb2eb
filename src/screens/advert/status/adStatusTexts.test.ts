/*
 * Checks which text keys adStatusTexts gives for visitors and owners in various advert states.
 * Each row holds a name, the facts that differ from the usual ones, the state and the expected
 * keys in order. The rows also fix the priorities: expiry wins over the state, and a restricting
 * state wins over an expired business plan.
 */
import { BlockReason, Ad_State as State } from '@/config/schemaTypes';
import { adStatusTexts } from './adStatusTexts';

/**
 * Two reasons are given, but the rows expect only the first one to be shown.
 */
const reasons = { blockReasons: [BlockReason.BlockReasonCommercialAd, BlockReason.BlockReasonTags] };
const visitor = {};
const owner = { isOwnAd: true };

test.each([
  ['a visitor, public', visitor, State.AdStatePublic, []],
  ['a visitor, too much in it', { businessExpired: true }, State.AdStatePublic, []],
  ['a visitor, expired', { isExpired: true }, State.AdStatePublic, ['ad_status_warning_AD_STATE_EXPIRED']],
  ['a visitor, blocked', { moderation: reasons }, State.AdStateBlocked, ['BLOCK_REASON_COMMERCIAL_AD']],
  ['the owner, public', owner, State.AdStatePublic, []],
  [
    'the owner, too much in it',
    { ...owner, businessExpired: true },
    State.AdStatePublic,
    ['business_subscription_expired'],
  ],
  [
    'the owner, hidden and too much in it',
    { ...owner, businessExpired: true },
    State.AdStateHidden,
    ['ad_status_warning_AD_STATE_HIDDEN'],
  ],
  [
    'the owner, hidden and expired',
    { ...owner, isExpired: true },
    State.AdStateHidden,
    ['ad_status_warning_AD_STATE_EXPIRED'],
  ],
  [
    'the owner, blocked',
    { ...owner, moderation: reasons },
    State.AdStateBlocked,
    ['ad_status_warning_AD_STATE_BLOCKED', 'BLOCK_REASON_COMMERCIAL_AD'],
  ],
  [
    'the owner, blocked without a reason',
    { ...owner, moderation: { blockReasons: [] } },
    State.AdStateBlocked,
    ['ad_status_warning_AD_STATE_BLOCKED'],
  ],
  [
    'the owner, blocked for an unknown reason',
    { ...owner, moderation: { blockReasons: [BlockReason.BlockReasonUnspecified] } },
    State.AdStateBlocked,
    ['ad_status_warning_AD_STATE_BLOCKED'],
  ],
])('%s', (_, facts, status, texts) => {
  // The row's facts are spread after the usual ones, so they override them; a visitor's empty
  // object leaves all three flags false.
  const usual = { isOwnAd: false, isExpired: false, businessExpired: false };
  expect(adStatusTexts({ ...usual, ...facts, status })).toEqual(texts);
});
