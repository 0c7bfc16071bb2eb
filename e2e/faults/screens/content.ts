import type { Screen } from './screen.ts';

export const contentScreens: Screen[] = [
  {
    name: 'rules',
    act: ({ phone }) => phone.open('project-policy-page', { path: 'rules', title: 'rules' }),
    success: (page) => page.getByText('Ce nu se vinde').last(),
    requests: ['/content/pages/'],
    known: { '/content/pages/ answers null': 'whatever text a page holds is shown' },
  },
  {
    name: 'article',
    act: ({ phone }) => phone.open('blog-element', { itemId: '23' }),
    success: (page) => page.getByText('Cum verifici o mașină înainte de cumpărare'),
    requests: ['getBlogElement'],
  },
];
