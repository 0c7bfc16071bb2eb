import { currentSession } from './session';
import { currentUserId, perUser } from './userScope';

const unsavedForms = perUser(() => new Map<string, object>());

/** Keeps the values of a closed form in memory until the same user opens it again. */
export const keepUnsavedForm = (userId: string, form: string, values: object) => {
  unsavedForms(userId).set(form, values);
};

export function takeUnsavedForm(userId: string, form: string) {
  const forms = unsavedForms(userId);
  const values = forms.get(form);
  forms.delete(form);
  return values;
}

/** Whether the user is signed out, but still in the list of accounts, as after an expired sign-in. */
export const mayReturn = (userId: string) =>
  currentUserId() !== userId && currentSession().connected.some(({ user }) => user.id === userId);
