import { PermissionsAndroid } from 'react-native';

/** The system asks only while the person has not answered for good. */
export async function requestCallPermission() {
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  const answer = await PermissionsAndroid.request(PERMISSIONS.CALL_PHONE).catch(() => undefined);
  return answer === RESULTS.GRANTED;
}
