/*
 * Signs a second user in over HTTP and returns that user's id with a function that sends messages.
 * The sign-in token stays in the closure and goes into each post.
 */
import { PASSWORD } from './phone.ts';

/** Another user of the chat, who writes over the API instead of the app. */
export async function chatPartner(sandboxUrl: string, login: string) {
  const signIn = await fetch(`${sandboxUrl}/account/api/sign-in`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ login, password: PASSWORD }),
  });
  const { token, user } = await signIn.json();

  const post = async (path: string, form: Record<string, string> = {}) => {
    const body = new URLSearchParams({ token, ...form });
    const response = await fetch(`${sandboxUrl}/account/chat/ajax${path}`, { method: 'POST', body });
    // Throw here, since fetch resolves even for an answer such as 400 or 500.
    if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
  };
  return {
    id: user.id as string,
    write: (receiverId: string, text: string) => post('/messages', { receiver_user_id: receiverId, text }),
  };
}
