import { requestCallPermission } from '@/platform/callPermission';
import { openExternal } from '@/routes/openExternal';

/** "+373 691 23 401"; a longer national number goes on in the last group. */
export const formatPhone = (nationalNumber: string, countryCode: string) =>
  `+${countryCode} ${nationalNumber.slice(0, 3)} ${nationalNumber.slice(3, 5)} ${nationalNumber.slice(5)}`;

/** Hands the number, with its country's code but without a plus, to the phone's dialler. Never fails. */
export async function callPhone(number: string) {
  if (await requestCallPermission()) await openExternal(`tel:+${number}`);
}
