/*
 * Checks in a simulated DOM what Pressable and the components built on it owe to keyboards, screen
 * readers and touch: keys press once, arrows move the focus within a group, links in texts can be
 * focused, and names and roles fit the content. The last test steps through the delay before a row
 * looks pressed.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { render } from '@/testing/render';
import { Pressable } from './Pressable';
import SettingsItem from './rows/SettingsItem';
import { Body2 } from './text/Typography';

/**
 * Sends both halves of a key stroke, since a press may be handled on either; a control that
 * reacted to both would be counted twice.
 */
const pressKey = (element: HTMLElement, key: string) => {
  element.focus();
  fireEvent.keyDown(element, { key });
  fireEvent.keyUp(element, { key });
};

it.each(['link', 'checkbox', 'radio', 'tab', 'switch'] as const)(
  'lets Space and Enter press a %s once',
  (role) => {
    const onPress = jest.fn();
    render(<Pressable role={role} onPress={onPress} />);
    pressKey(screen.getByRole(role), ' ');
    expect(onPress).toHaveBeenCalledTimes(1);
    pressKey(screen.getByRole(role), 'Enter');
    expect(onPress).toHaveBeenCalledTimes(2);
  },
);

// Focus and selection are separate here: moving through the group must not call onPress.
it.each(['radio', 'tab'] as const)('arrow keys move the focus from one %s of a group to the next', (role) => {
  const onPress = jest.fn();
  const names = ['first', 'second', 'third'];
  render(
    <View role={role === 'tab' ? 'tablist' : 'radiogroup'}>
      {names.map((name) => (
        <Pressable key={name} role={role} aria-label={name} onPress={onPress} />
      ))}
    </View>,
  );
  screen.getByLabelText('first').focus();
  // The focus wraps at both ends: from third, ArrowRight leads to first, and ArrowLeft leads back
  // to third. Each key goes to the element that the one before has reached.
  const reached = ['ArrowRight', 'ArrowDown', 'ArrowRight', 'ArrowLeft', 'ArrowUp'].map((key) => {
    fireEvent.keyDown(document.activeElement!, { key });
    return document.activeElement?.getAttribute('aria-label');
  });
  expect(reached).toEqual(['second', 'third', 'first', 'third', 'second']);
  expect(onPress).not.toHaveBeenCalled();
});

it('makes a link within a text reachable by the keyboard', () => {
  const onPress = jest.fn();
  render(
    <Body2>
      {'Read '}
      <Body2 role="link" onPress={onPress}>
        the rules
      </Body2>
    </Body2>,
  );
  // Focus must really land on the nested text: an element that can't take it would leave
  // activeElement elsewhere.
  const link = screen.getByRole('link');
  pressKey(link, 'Enter');
  expect(document.activeElement).toBe(link);
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('has a menu row’s value in its name, and the role "button" only with an action', () => {
  const row = (handlePress?: () => void) => (
    <SettingsItem title="Language" value={<Text>RO</Text>} handlePress={handlePress} />
  );
  const { rerender } = render(row(() => {}));
  expect(screen.getByRole('button').textContent).toBe('LanguageRO');
  // A label would replace the content as the button's name, and the value "RO" would no longer be
  // read out.
  expect(screen.getByRole('button').getAttribute('aria-label')).toBeNull();
  rerender(row());
  expect(screen.queryByRole('button')).toBeNull();
});

it('looks pressed at once, but later in a list, where the touch may become a scroll', () => {
  // Fake timers hold the delay still, so that the moment before it ends can be checked as well.
  jest.useFakeTimers();
  render(
    <>
      <Pressable aria-label="button" onPress={() => {}} />
      <Pressable aria-label="row" isInList onPress={() => {}} />
    </>,
  );
  const hold = (name: string) => {
    const button = screen.getByRole('button', { name });
    fireEvent.mouseDown(button, { buttons: 1 });
    return button;
  };
  const button = hold('button');
  expect(button.style.opacity).toBe('0.7');
  fireEvent.mouseUp(button);
  const row = hold('row');
  // The delay of 50 milliseconds hasn't passed yet, so no opacity is set.
  expect(row.style.opacity).toBe('');
  // 60 milliseconds go just beyond the delay, and act lets the resulting state change render
  // before the next check.
  act(() => jest.advanceTimersByTime(60));
  expect(row.style.opacity).toBe('0.7');
  jest.useRealTimers();
});
