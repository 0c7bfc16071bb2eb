/**
 * Replaces the analytics functions in tests; both lead to one spy.
 */
export const addAnalyticsEvent = jest.fn();
export const analyticsForCurrentUser = () => addAnalyticsEvent;
