import { field, type Screen } from './screen.ts';

export const chatScreens: Screen[] = [
  {
    name: 'conversations',
    person: 'ana',
    act: async ({ page, phone }) => {
      await page.reload();
      await phone.open('messages-list');
    },
    success: (page) => page.getByTestId('chat-motors'),
    requests: ['/chat/ajax/contacts?', '/chat/ajax/messages/search'],
    extras: ['/chat/ajax/unread_counter'],
    known: {
      '/chat/ajax/messages/search answers null': 'no found messages are no reason to hide the conversations',
      '/chat/ajax/messages/search answers nothing': 'the same',
    },
  },
  {
    name: 'conversation',
    person: 'ana',
    arrive: ({ phone }) => phone.open('messages-list'),
    act: ({ page }) => page.getByTestId('chat-motors').click(),
    success: (page) => page.getByTestId('conversation').getByText('A fost în accident?'),
    requests: ['/chat/ajax/messages?'],
    extras: ['/read'],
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
  },
];
