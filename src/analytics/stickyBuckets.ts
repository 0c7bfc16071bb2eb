/*
 * Keeps GrowthBook's sticky buckets in the phone's storage, one JSON document for each attribute
 * and value. Both methods build the key with the inherited `getKey`, so what one saves the other
 * finds. Errors end here: they are reported, reading then gives null, and saving resolves as
 * usual.
 */
import { type StickyAssignmentsDocument, StickyBucketService } from '@growthbook/growthbook-react';
import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { errorAsJson } from '@/platform/errorAsJson';
import { captureMessage } from '@/platform/errorReporter';
import { phoneStorage } from '@/platform/storage';

const report = (step: string, error: unknown) =>
  captureMessage(
    `${SentryCustomEventsEnum.GROWTHBOOK_STICKY_BUCKETING_ERROR} (${step} func): ${errorAsJson(error)}`,
  );

/** Stores on the phone which variant of an experiment a user got. The flags work without it, so failures are only reported. */
export class CustomBucketService extends StickyBucketService {
  constructor({ prefix = 'gbStickyBuckets__' } = {}) {
    super({ prefix });
  }

  async getAssignments(attributeName: string, attributeValue: string) {
    try {
      const stored = await phoneStorage.getItem(this.getKey(attributeName, attributeValue));
      // No record becomes an empty object, which the next check turns into null without a report.
      const document: Partial<StickyAssignmentsDocument> = JSON.parse(stored || '{}');
      // A document that lacks a part is treated as absent, but an empty `assignments` object still
      // counts as whole.
      const isWhole = document.attributeName && document.attributeValue && document.assignments;
      return isWhole ? (document as StickyAssignmentsDocument) : null;
    } catch (error) {
      report('getAssignments', error);
      return null;
    }
  }

  async saveAssignments(document: StickyAssignmentsDocument) {
    try {
      const key = this.getKey(document.attributeName, document.attributeValue);
      await phoneStorage.setItem(key, JSON.stringify(document));
    } catch (error) {
      report('saveAssignments', error);
    }
  }
}
