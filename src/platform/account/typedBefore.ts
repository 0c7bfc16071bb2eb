import { currentSession } from './session';
import { currentUserId, perUser } from './userScope';

const typedForms = perUser(() => new Map<string, object>());

/** What was typed into a form that has closed waits, as long as the app runs, for the same person. */
export const keepTyped = (person: string, form: string, values: object) => {
  typedForms(person).set(form, values);
};

export function takeTyped(person: string, form: string) {
  const typed = typedForms(person);
  const values = typed.get(form);
  typed.delete(form);
  return values;
}

/** Whether they are to come back: somebody else has taken over meanwhile, or they have to sign in again. */
export const isAway = (person: string) =>
  currentUserId() !== person && currentSession().connected.some(({ user }) => user.id === person);
