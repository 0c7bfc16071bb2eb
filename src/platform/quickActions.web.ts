/*
 * Keeps the last published entries in memory, where `phone` can read them, and reports a choice on
 * its `quickAction` event.
 */
import { extendPhone, onPhoneEvent } from './phone.web';
import type { QuickAction } from './quickActions';

let published: QuickAction[] = [];
// A function, since each publishing replaces the array: passing the array itself would keep
// showing the empty first one.
extendPhone({ quickActions: () => published });

export const publishQuickActions = (actions: QuickAction[]) => {
  published = actions;
};

export const onQuickAction = (listener: (id: string) => void) => onPhoneEvent('quickAction', listener);
