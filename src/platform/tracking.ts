import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

export const requestTrackingPermission = async () => (await requestTrackingPermissionsAsync()).granted;
