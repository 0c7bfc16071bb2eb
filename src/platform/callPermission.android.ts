import { PermissionsAndroid } from 'react-native';

/** The system doesn't ask again after a final answer. */
export async function requestCallPermission() {
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  const answer = await PermissionsAndroid.request(PERMISSIONS.CALL_PHONE).catch(() => undefined);
  return answer === RESULTS.GRANTED;
}
