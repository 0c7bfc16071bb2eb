import { createSupportMailUrl } from '@/config/utils/createSupportMailUrl';
import { openExternal } from '@/routes/openExternal';

/** Opens a new mail to the support, with the user's login and the phone's data. */
export const openSupportMail = (login?: string) => openExternal(createSupportMailUrl(login));
