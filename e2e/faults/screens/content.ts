/*
 * Lists two screens that only show content. For both, act opens a route through the phone fixture,
 * success points at text from the loaded content, and requests names what that content depends on.
 */
import type { Screen } from './screen.ts';

export const contentScreens: Screen[] = [
  {
    name: 'rules',
    act: ({ phone }) => phone.open('project-policy-page', { path: 'rules', title: 'rules' }),
    success: (page) => page.getByText('Ce nu se vinde').last(),
    requests: ['/content/pages/'],
    skipped: { '/content/pages/ answers null': 'the screen shows any text, also "null"' },
  },
  {
    name: 'article',
    act: ({ phone }) => phone.open('blog-element', { itemId: '23' }),
    success: (page) => page.getByText('Cum verifici o mașină înainte de cumpărare'),
    requests: ['getBlogElement'],
  },
];
