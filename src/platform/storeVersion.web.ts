import { fetchStoreVersion, type StoreVersion } from './appStore';
import { onPhoneEvent } from './phone.web';

const GIVEN_ANSWER = 'phone:storeVersion';

// the app asks once a start: the answer given to `phone.storeVersion` counts from the next one on
onPhoneEvent('storeVersion', (info) => sessionStorage.setItem(GIVEN_ANSWER, JSON.stringify(info)));

export const checkStoreVersion = async (): Promise<StoreVersion> => {
  const given = sessionStorage.getItem(GIVEN_ANSWER);
  return given ? JSON.parse(given) : fetchStoreVersion();
};
