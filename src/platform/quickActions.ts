import { type Action, addListener, initial, setItems } from 'expo-quick-actions';

/** `icon` names one of the system's built-in icons. */
export type QuickAction = { id: string; title: string; icon: string };

/** Replaces the menu that a long press on the app's icon opens. */
export const publishQuickActions = (actions: QuickAction[]) => {
  setItems(actions.map(({ id, title, icon }) => ({ id: title, title, icon, params: { url: id } }))).catch(
    () => {},
  );
};

/** Calls the listener with the id of each chosen entry, first for the one that started the app, if any. */
export function onQuickAction(listener: (id: string) => void) {
  // don't move the id: entries that an older version has published stay after an update
  const pick = ({ params }: Action) => listener(String(params?.url));
  if (initial) pick(initial);
  const subscription = addListener(pick);
  return () => subscription.remove();
}
