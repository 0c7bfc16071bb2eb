/*
 * Renders the reviews in a one-screen navigator, either as their author or as the reviewed seller,
 * and works the windows through their buttons. Each test starts with showTo and then finds buttons
 * by their translated labels, so the language has to be ready first. Nothing is reloaded here,
 * because refetch does nothing.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react';
import { i18n, languageReady } from '@/i18n/i18n';
import { render } from '@/testing/render';
import type { Review } from './reviewModel';
import { UserReviews } from './UserReviews';

// only a phone's windows fade away
jest.mock('@/platform/Modal', () => ({ Modal: jest.requireActual('react-native').Modal }));

const Stack = createNativeStackNavigator();

/** What Ana has written about a seller, as one of the two sees it. */
const showTo = (person: 'ana' | 'seller') => {
  const review = { userId: 'ana', login: 'ana', rating: 5, text: 'Punctual', createdAt: null } as Review;
  const list = (
    <UserReviews
      stats={undefined}
      reviews={[review]}
      user={{ id: 'seller', login: 'seller' }}
      refetch={() => {}}
    />
  );
  render(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Reviews">{() => list}</Stack.Screen>
    </Stack.Navigator>,
    { user: { id: person, userId: person } },
  );
};

/**
 * The start of the label is enough, so a button whose label goes on after the word is found too.
 * Two matches would make getByRole throw.
 */
const press = (name: string) =>
  fireEvent.click(screen.getByRole('button', { name: (label) => label.startsWith(name) }));

beforeAll(() => languageReady);

test('a review without a date says so', () => {
  showTo('ana');
  expect(screen.getByText('Invalid Date')).toBeTruthy();
});

// the browser's windows stay for their last animation, which never ends here
test('the confirmation keeps its question while its window fades out', () => {
  showTo('ana');
  press(i18n.t('delete'));
  press(i18n.t('cancel'));
  expect(screen.getByText(i18n.t('delete_review'))).toBeTruthy();
});

test('an unsent answer is kept for the next opening', () => {
  showTo('seller');
  const field = () => screen.getByTestId<HTMLTextAreaElement>('review-answer-text');
  press(i18n.t('response'));
  fireEvent.change(field(), { target: { value: 'Mulțumesc' } });
  fireEvent.click(screen.getByTestId('modal-close-button'));
  // Closing leaves the text in the editor's state. The second check is about the draft, which open
  // looks up by the review's userId.
  expect(field().value).toBe('Mulțumesc');
  press(i18n.t('response'));
  expect(field().value).toBe('Mulțumesc');
});
