import { fetchStoreVersion, type StoreVersion } from './appStore';
import { onPhoneEvent } from './phone.web';

const GIVEN_ANSWER = 'phone:storeVersion';

// a journey sets the answer by `phone.storeVersion`; the app asks only when it starts, so it counts from the next start
// on
onPhoneEvent('storeVersion', (info) => sessionStorage.setItem(GIVEN_ANSWER, JSON.stringify(info)));

export const checkStoreVersion = async (): Promise<StoreVersion> => {
  const given = sessionStorage.getItem(GIVEN_ANSWER);
  return given ? JSON.parse(given) : fetchStoreVersion();
};
