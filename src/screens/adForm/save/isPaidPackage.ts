import { BASIC_PACKAGE_ID } from '@/config/adForm';

/** Without a choice an advert gets the free package, which isn't sent. */
export const isPaidPackage = (chosen?: { id: string }) => !!chosen?.id && chosen.id !== BASIC_PACKAGE_ID;
