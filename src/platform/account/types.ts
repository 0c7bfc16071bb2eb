export type AccountPhone = {
  phoneNumber: string;
  nationalNumber: string;
  countryCode: string;
  isVerified: boolean;
};

export type AccountUser = {
  id: string;
  /** Equal to `id`. */
  userId: string;
  token: string;
  login: string;
  /** A file name on the media host; empty without a picture. */
  avatar: string;
  firstName: string;
  lastName: string;
  email: string;
  isVerified: boolean;
  isSuspicious: boolean;
  /** Empty for a private person. */
  businessPlan: '' | 'premium' | 'pro' | 'enterprise';
  phones: AccountPhone[];
  marketplace: boolean;
  hasDelivery: boolean;
};

export type ConnectedAccount = Pick<AccountUser, 'login' | 'avatar'>;

export type LogOutOptions = {
  silent?: boolean;
  /** The sign-in ended by itself: the account stays known on the phone. */
  expired?: boolean;
  callback?: () => void;
};

export type AccountSelection = { success: true } | { success: false; reason: 'expired' | 'no_internet' };

export type Auth = {
  /** Absent when nobody is signed in. */
  currentUser?: AccountUser;
  isLogined: boolean;
  /** An earlier sign-in is being restored. */
  isInitialDataLoading: boolean;
  logOut(options?: LogOutOptions): Promise<void>;
  refetchUser(): Promise<void>;
  setLang(lang: 'ro' | 'ru'): void;
  /** In display order, the current user included. */
  connectedAccounts: ConnectedAccount[];
  /** Never rejects. */
  selectConnectedAccount(login: string): Promise<AccountSelection>;
  removeConnectedAccount(login: string): Promise<void>;
};
