/** Phones have a back button of their own, which the screens listen to already. */
export const onBrowserBack = (_goBack: () => boolean) => () => {};
