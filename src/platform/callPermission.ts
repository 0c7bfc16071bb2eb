/** Whether the app may hand numbers to the dialler; only Android has a permission for it. */
export const requestCallPermission = async () => true;
