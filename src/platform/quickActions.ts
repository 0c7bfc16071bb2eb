import { addListener, initial, setItems } from 'expo-quick-actions';

/** `icon` names one of the system's built-in icons. */
export type QuickAction = { id: string; title: string; icon: string };

/** Replaces the entries that a long press on the app's icon shows. */
export const publishQuickActions = (actions: QuickAction[]) => {
  setItems(actions).catch(() => {});
};

/** Hands over the id of each picked entry, and first that of the one that started the app, if one did. */
export function onQuickAction(listener: (id: string) => void) {
  if (initial) listener(initial.id);
  const subscription = addListener(({ id }) => listener(id));
  return () => subscription.remove();
}
