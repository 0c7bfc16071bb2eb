import type { Account } from '../../store/types.ts';

/** An account as its own user gets it. */
export const userView = ({ id, login, avatar, email, phones, business, ...account }: Account) => ({
  id,
  login,
  avatar: avatar ?? '',
  firstName: account.firstName,
  lastName: account.lastName,
  email,
  isVerified: account.verified !== null,
  isSuspicious: account.isSuspicious,
  businessPlan: business?.plan.toLowerCase() ?? '',
  phones: phones.map(({ number, nationalNumber, countryCode, verified }) => ({
    phoneNumber: number,
    nationalNumber,
    countryCode,
    isVerified: verified !== null,
  })),
  marketplace: business !== null,
  hasDelivery: business?.hasDelivery ?? false,
});
