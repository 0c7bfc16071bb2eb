export const addAnalyticsEvent = jest.fn();
export const analyticsForAsker = () => addAnalyticsEvent;
