import { userStorage } from '@/platform/account/userScope';

const kept = userStorage('boughtReports');

const readAll = async () => ((await kept.read()) ?? {}) as { [adId: string]: string | undefined };

/**
 * The cadastral report that was paid for and isn't saved yet; "" when the payment alone is known. The service lists none:
 * what the phone forgets would be sold again.
 */
export const readReport = async (adId: string) => (await readAll())[adId];

export const keepReport = async (adId: string, reportId: string) =>
  kept.write({ ...(await readAll()), [adId]: reportId });

/** Its file is on the phone. */
export const forgetReport = async (adId: string) => kept.write({ ...(await readAll()), [adId]: undefined });
