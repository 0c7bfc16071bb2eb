import { button, field, pressRetry, type Screen } from './screen.ts';

export const chatScreens: Screen[] = [
  {
    name: 'conversations',
    person: 'ana',
    act: async ({ page, phone }) => {
      await page.reload();
      await phone.open('messages-list');
    },
    success: (page) => page.getByTestId('chat-motors'),
    requests: ['/chat/ajax/contacts?'],
    // no found messages are no reason to hide the conversations
    extras: ['/chat/ajax/messages/search', '/chat/ajax/unread_counter'],
  },
  {
    name: 'conversation',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-motors').waitFor();
    },
    act: ({ page }) => page.getByTestId('chat-motors').click(),
    again: ({ page }) => pressRetry(page),
    success: (page) => page.getByTestId('conversation').getByText('A fost în accident?'),
    requests: ['/chat/ajax/messages?'],
    extras: ['/read', '/chat/ajax/contacts?'],
  },
  {
    name: 'message',
    person: 'ana',
    arrive: async ({ page, phone }) => {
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
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-irina_b').click();
      await page
        .getByTestId('conversation')
        .getByTestId(/^message-/)
        .first()
        .waitFor();
    },
    act: async ({ page }) => {
      await page.mouse.move(200, 400);
      for (let turn = 0; turn < 5; turn++) await page.mouse.wheel(0, -2000);
    },
    success: (page) =>
      page
        .getByTestId('conversation')
        .getByTestId(/^message-\d+$/)
        .nth(25),
    requests: ['/chat/ajax/messages?'],
  },
  {
    name: 'deletion of a conversation',
    person: 'ana',
    arrive: ({ phone }) => phone.open('messages-list'),
    act: async ({ page }) => {
      await button(page, 'Șterge: ion').press('Enter');
      await button(page, 'Șterge').click();
    },
    success: (page) => page.getByText('Conversația a fost ștearsă'),
    requests: ['/chat/ajax/contacts/'],
    changes: true,
    known: { '/chat/ajax/contacts/ answers nothing': 'so services say that something is done' },
  },
  {
    name: 'answer to a price offer',
    person: 'motors',
    arrive: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-ana').click();
    },
    act: ({ page }) => button(page, 'Acceptă').click(),
    success: (page) => page.getByTestId('conversation').getByText(/^Ați acceptat/),
    requests: ['/accept_bid'],
    once: true,
  },
  {
    name: 'refusal of a price offer',
    person: 'motors',
    arrive: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-ana').click();
    },
    act: ({ page }) => button(page, 'Refuză').click(),
    success: (page) => page.getByTestId('conversation').getByText(/^Ați refuzat/),
    requests: ['/refuse_bid'],
    once: true,
  },
  {
    name: 'price offer',
    person: 'motors',
    arrive: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-ana').click();
    },
    act: async ({ page }) => {
      await button(page, 'Propune alt preț').click();
      await page.getByPlaceholder('Propuneți prețul').fill('5500');
      await button(page, 'Trimiteți propunerea').click();
    },
    success: (page) => page.getByTestId('conversation').getByText(/^Ați propus să vindeți/),
    requests: ['/rebid'],
    extras: ['/chat/ajax/messages?'],
    once: true,
  },
];
