/** Whether the app may pass numbers to the dialler. Only Android has a permission for it. */
export const requestCallPermission = async () => true;
