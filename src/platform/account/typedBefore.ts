import { currentSession } from './session';
import { currentUserId, perUser } from './userScope';

const typedForms = perUser(() => new Map<string, object>());

/** Keeps the values of a closed form in memory until the same user opens it again. */
export const keepTyped = (person: string, form: string, values: object) => {
  typedForms(person).set(form, values);
};

export function takeTyped(person: string, form: string) {
  const typed = typedForms(person);
  const values = typed.get(form);
  typed.delete(form);
  return values;
}

/** Whether the user isn't signed in now, but may come back: their account is still in the list. */
export const isAway = (person: string) =>
  currentUserId() !== person && currentSession().connected.some(({ user }) => user.id === person);
