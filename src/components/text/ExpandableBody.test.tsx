/*
 * Feeds line counts to the text by hand, since the platform's measuring is mocked, and checks when
 * the toggle appears and where a link leads.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { openUrl } from '@/platform/links';
import { reportTextLines } from '@/platform/textLines';
import { render } from '@/testing/render';
import { ExpandableBody } from './ExpandableBody';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn() }));
// The result is spread into the text's props, so it must be an object.
jest.mock('@/platform/textLines', () => ({ reportTextLines: jest.fn(() => ({})) }));

const show = (text: string) =>
  render(<ExpandableBody descriptionText={text} minNumberOfLines={8} DescriptionWrapper={Text} />);
/**
 * Calls the `measure` callback of the latest render.
 */
const layOut = (lines: number) => act(() => jest.mocked(reportTextLines).mock.lastCall?.[0](lines));

it('collapses a text with too many lines, once', () => {
  show('Long');
  expect(screen.queryByText(i18n.t('read_more'))).toBeNull();
  layOut(9);
  fireEvent.click(screen.getByText(i18n.t('read_more')));
  // Ignored as a second report: a count of 2 would remove the toggle.
  layOut(2);
  fireEvent.click(screen.getByText(i18n.t('collapse')));
  expect(screen.getByText(i18n.t('read_more'))).toBeTruthy();
});

// 0 and 8 don't exceed the limit of 8, yet either uses up the only measurement, so the later 20
// changes nothing.
it.each([0, 8])("doesn't collapse a text of %i lines", (lines) => {
  show('Short');
  layOut(lines);
  layOut(20);
  expect(screen.queryByText(i18n.t('read_more'))).toBeNull();
});

it('opens addresses by https, whatever scheme the seller wrote', () => {
  show('vezi http://exemplu.md/a');
  fireEvent.click(screen.getByText('exemplu.md/a'));
  expect(openUrl).toHaveBeenCalledWith('https://exemplu.md/a');
});
