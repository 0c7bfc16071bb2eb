import { type Action, addListener, initial, setItems } from 'expo-quick-actions';

/** `icon` names one of the system's built-in icons. */
export type QuickAction = { id: string; title: string; icon: string };

/** Replaces the entries that a long press on the app's icon shows. */
export const publishQuickActions = (actions: QuickAction[]) => {
  setItems(actions.map(({ id, title, icon }) => ({ id: title, title, icon, params: { url: id } }))).catch(
    () => {},
  );
};

/** Hands over the id of each picked entry, and first that of the one that started the app, if one did. */
export function onQuickAction(listener: (id: string) => void) {
  // entries outlive an update of the app, and these have always carried their id there
  const pick = ({ params }: Action) => listener(String(params?.url));
  if (initial) pick(initial);
  const subscription = addListener(pick);
  return () => subscription.remove();
}
