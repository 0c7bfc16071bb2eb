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
  /** Empty for a private account. */
  businessPlan: '' | 'premium' | 'pro' | 'enterprise';
  phones: AccountPhone[];
  marketplace: boolean;
  hasDelivery: boolean;
};

type ConnectedAccount = Pick<AccountUser, 'login' | 'avatar'>;

type LogOutOptions = {
  /** Without a question: the user has confirmed already, or needn't. */
  silent?: boolean;
  /** The sign-in has expired: the account stays in the list. */
  expired?: boolean;
  /** Also removes the other connected accounts. */
  allAccounts?: boolean;
  /** Runs when the screens show that the user is signed out. */
  callback?: () => void;
};

export type AccountSelection = {
  success: boolean;
  /** Missing if another account was chosen meanwhile, or this one was removed from the list. */
  reason?: 'expired' | 'no_internet';
};

export type Auth = {
  /** Missing for a visitor. */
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
