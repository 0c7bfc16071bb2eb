import { createSupportMailUrl } from '@/config/utils/createSupportMailUrl';
import { openExternal } from '@/routes/openExternal';

/** Begins a letter to the support, which says who writes it on which phone. */
export const openSupportMail = (login?: string) => openExternal(createSupportMailUrl(login));
