/** Nothing to do on phones: the navigation handles their back button. */
export const onBrowserBack = (_goBack: () => boolean) => () => {};
