/**
 * Grants tracking at once, without a dialog or any waiting.
 */
export const requestTrackingPermission = async () => true;
