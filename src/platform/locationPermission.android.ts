import { PermissionsAndroid } from 'react-native';

/** False if the user refuses now. After an earlier "never ask again" it is true. */
export async function askForLocation() {
  const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
  const both = [ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION];
  const granted = await Promise.all(both.map((name) => PermissionsAndroid.check(name)));
  if (granted.every(Boolean)) return true;

  const answers = await PermissionsAndroid.requestMultiple(both);
  return !Object.values(answers).includes(PermissionsAndroid.RESULTS.DENIED);
}
