/*
 * Covers the conversations from both sides: ana reads, writes and deletes, while motors answers
 * her price offer by accepting, refusing or making a counter-offer. Preparations open the list
 * and, where needed, a conversation, so that the action sends the request under test. Success is
 * mostly looked for inside the open conversation, because the list can show the same words.
 */
import { button, field } from '../../phone.ts';
import { pressRetry, type Screen } from './screen.ts';

export const chatScreens: Screen[] = [
  {
    name: 'list of conversations',
    user: 'ana',
    // Reloading drops what the app holds in memory, so that the list has to be requested again
    // while the fault is active.
    act: async ({ page, phone }) => {
      await page.reload();
      await phone.open('messages-list');
    },
    success: (page) => page.getByTestId('chat-motors'),
    requests: ['/chat/ajax/contacts?'],
    // without the results of the message search the list still shows the conversations
    optionalRequests: ['/chat/ajax/messages/search', '/chat/ajax/unread_counter'],
  },
  {
    name: 'messages of a conversation',
    user: 'ana',
    // Waits until the conversation is listed, so that the request for the list is over before the
    // messages are asked for.
    prepare: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-motors').waitFor();
    },
    act: ({ page }) => page.getByTestId('chat-motors').click(),
    // The conversation is already open after a failure, so the retry uses the button shown there
    // instead of the entry in the list.
    retry: ({ page }) => pressRetry(page),
    success: (page) => page.getByTestId('conversation').getByText('A fost în accident?'),
    requests: ['/chat/ajax/messages?'],
    optionalRequests: ['/read', '/chat/ajax/contacts?'],
  },
  {
    name: 'sending a message',
    user: 'ana',
    // The text is typed beforehand, which leaves a single press to send it.
    prepare: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-motors').click();
      await field(page, 'Scrieți un mesaj').fill('Vin mâine la zece');
    },
    act: ({ page }) => page.getByTestId('chat-send').click(),
    success: (page) => page.getByTestId('conversation').getByText('Vin mâine la zece'),
    requests: ['/chat/ajax/messages'],
    once: true,
  },
  {
    name: 'older messages',
    user: 'ana',
    // Waits for a first message, because scrolling up in a conversation that is still empty would
    // not ask for older ones.
    prepare: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-irina_b').click();
      await page
        .getByTestId('conversation')
        .getByTestId(/^message-/)
        .first()
        .waitFor();
    },
    // Wheel events go to whatever is under the pointer, so the mouse has to be over the messages
    // first. Five turns of 2000 pixels scroll up by as much as 10,000 in total.
    act: async ({ page }) => {
      await page.mouse.move(200, 400);
      for (let turn = 0; turn < 5; turn++) await page.mouse.wheel(0, -2000);
    },
    // nth counts from zero, so this needs at least 26 messages. The pattern accepts only ids that
    // end in digits.
    success: (page) =>
      page
        .getByTestId('conversation')
        .getByTestId(/^message-\d+$/)
        .nth(25),
    requests: ['/chat/ajax/messages?'],
  },
  {
    name: 'deleting a conversation',
    user: 'ana',
    prepare: ({ phone }) => phone.open('messages-list'),
    // Pressing Enter on the focused button works without a pointer over the entry. The first
    // button names the conversation, and the second one confirms the deletion.
    act: async ({ page }) => {
      await button(page, 'Șterge: ion').press('Enter');
      await button(page, 'Șterge').click();
    },
    success: (page) => page.getByText('Conversația a fost ștearsă'),
    requests: ['/chat/ajax/contacts/'],
    changes: true,
    skipped: { '/chat/ajax/contacts/ answers nothing': 'an empty answer means success here' },
  },
  {
    name: 'accepting a price offer',
    user: 'motors',
    prepare: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-ana').click();
    },
    act: ({ page }) => button(page, 'Acceptă').click(),
    // Anchored only at the start, so that the rest of the sentence, whatever it says, doesn't
    // matter.
    success: (page) => page.getByTestId('conversation').getByText(/^Ați acceptat/),
    requests: ['/accept_bid'],
    once: true,
  },
  {
    name: 'refusing a price offer',
    user: 'motors',
    prepare: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-ana').click();
    },
    act: ({ page }) => button(page, 'Refuză').click(),
    success: (page) => page.getByTestId('conversation').getByText(/^Ați refuzat/),
    requests: ['/refuse_bid'],
    once: true,
  },
  {
    name: 'making a counter-offer',
    user: 'motors',
    prepare: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-ana').click();
    },
    // Sends nothing of the offer until the last press; the steps before it only open the field and
    // fill in the price.
    act: async ({ page }) => {
      await button(page, 'Propune alt preț').click();
      await page.getByPlaceholder('Propuneți prețul').fill('5500');
      await button(page, 'Trimiteți propunerea').click();
    },
    success: (page) => page.getByTestId('conversation').getByText(/^Ați propus să vindeți/),
    requests: ['/rebid'],
    optionalRequests: ['/chat/ajax/messages?'],
    once: true,
  },
];
