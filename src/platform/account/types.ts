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

type ConnectedAccount = Pick<AccountUser, 'login' | 'avatar'>;

type LogOutOptions = {
  /** The person has confirmed already, or nobody is to be asked. */
  silent?: boolean;
  /** The sign-in ended by itself: the account stays in the list. */
  expired?: boolean;
  /** The other connected accounts leave too. */
  allAccounts?: boolean;
  /** Runs when the app shows nobody signed in. */
  callback?: () => void;
};

export type AccountSelection = {
  success: boolean;
  /** Missing when somebody else was chosen meanwhile, or the account has left the list. */
  reason?: 'expired' | 'no_internet';
};

export type Auth = {
  /** Absent when nobody is signed in. */
  currentUser?: AccountUser;
  isLogined: boolean;
  /** An earlier sign-in is being restored. */
  isInitialDataLoading: boolean;
  logOut(options?: LogOutOptions): Promise<void>;
  refetchUser(): Promise<void>;
  /** The language of messages that the account service sends. */
  setLang(lang: 'ro' | 'ru'): void;
  /** In display order, the current user included. */
  connectedAccounts: ConnectedAccount[];
  /** Never rejects. */
  selectConnectedAccount(login: string): Promise<AccountSelection>;
  removeConnectedAccount(login: string): Promise<void>;
};
