import { currentUserId, userStorage } from '@/platform/account/userScope';

const storage = userStorage('boughtReports');

type ReportIds = { [adId: string]: string | undefined };

const readAll = async (userId: string) => ({ ...((await storage.read(userId)) as ReportIds | null) });

/**
 * The id of the cadastral report that was bought for an advert, or "" if only its payment is known. The service has no
 * list of bought reports: without this one on the phone the buyer would pay twice.
 */
export const readReport = async (adId: string) => (await readAll(currentUserId()))[adId];

let lastSaving: Promise<unknown> = Promise.resolve();

/** Saves one at a time: two reports that are found simultaneously would overwrite each other. */
export function saveReport(adId: string, reportId: string) {
  const userId = currentUserId();
  const saving = lastSaving.then(async () =>
    storage.write({ ...(await readAll(userId)), [adId]: reportId }, userId),
  );
  lastSaving = saving.catch(() => {});
  return saving;
}
