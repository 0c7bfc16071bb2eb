import { currentUserId, userStorage } from '@/platform/account/userScope';

const storage = userStorage('boughtReports');

type ReportIds = { [adId: string]: string | undefined };

const readAll = async (userId: string) => ({ ...((await storage.read(userId)) as ReportIds | null) });

/**
 * The id of the cadastral report that was bought for an advert. It is "" when only the payment is known. The service has
 * no list of bought reports: without the phone's own, a report would be sold twice.
 */
export const readReport = async (adId: string) => (await readAll(currentUserId()))[adId];

let lastSaving: Promise<unknown> = Promise.resolve();

/** One after the other: two reports that are found at the same time would overwrite each other's list. */
export function saveReport(adId: string, reportId: string) {
  const userId = currentUserId();
  const saving = lastSaving.then(async () =>
    storage.write({ ...(await readAll(userId)), [adId]: reportId }, userId),
  );
  lastSaving = saving.catch(() => {});
  return saving;
}
