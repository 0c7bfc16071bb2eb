import { BASIC_PACKAGE_ID } from '@/config/adForm';

/** False for the free package, which isn't sent: an advert without a package gets it anyway. */
export const isPaidPackage = (chosen?: { id: string }) => !!chosen?.id && chosen.id !== BASIC_PACKAGE_ID;
