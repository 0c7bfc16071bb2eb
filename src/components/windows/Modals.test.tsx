/*
 * Checks how the windows close, confirm and report choices. They are rendered inside a real stack
 * navigator, because some of them close when their screen loses the focus: `showOnScreen` puts the
 * content on `Owner`, and a test then navigates to `Other` to cause that.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { TextInput } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { render } from '@/testing/render';
import ConfirmModal from './ConfirmModal';
import ConfirmSimpleModal from './ConfirmSimpleModal';
import CustomModal from './CustomModal';
import { SelectOption } from './SelectOption';

type Screens = { Owner: undefined; Other: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();

const showOnScreen = (content: ReactNode) =>
  render(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Owner">{() => content}</Stack.Screen>
      <Stack.Screen name="Other">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { navigation },
  );

/**
 * Holds real state, so that the window does disappear after its close button. The other
 * `CustomModal` tests pass a fixed flag and only watch the calls.
 */
function FieldBehindWindow() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <TextInput testID="field" />
      <CustomModal withCloseButton modalVisibility={isOpen} setModalVisibility={setIsOpen} />
    </>
  );
}

describe('CustomModal', () => {
  // One list for all three callbacks, as the tests also check the order between them.
  const calls: string[] = [];
  const modal = (isVisible: boolean) => (
    <CustomModal
      withCloseButton
      withActivateButton
      modalVisibility={isVisible}
      setModalVisibility={(next) => calls.push(`visible ${next}`)}
      onCloseAction={() => calls.push('closed')}
      activateButtonAction={() => calls.push('activated')}
    />
  );
  // Empties the list in place, since the callbacks and the tests share this one array.
  beforeEach(() => calls.splice(0));

  const pressBeside = () => {
    // Finds only the backdrop: the close button has the same word as its text, not as its label.
    const backdrop = screen.getByLabelText(i18n.t('close'));
    fireEvent.mouseDown(backdrop);
    // if it closed already here, the end of the press would hit the content behind it
    expect(calls).toEqual([]);
    fireEvent.click(backdrop);
  };

  it.each([
    ['the close button', () => fireEvent.click(screen.getByTestId('modal-close-button'))],
    ['a whole press beside it', pressBeside],
    ['leaving the screen', () => act(() => navigation.navigate('Other'))],
  ])('%s closes it: first the flag changes, then the action runs', (_, leave) => {
    showOnScreen(modal(true));
    leave();
    expect(calls).toEqual(['visible false', 'closed']);
  });

  it('does the same when another screen opens while it is hidden', () => {
    // Both calls are expected though nothing is visible: `CustomModal` passes `close` to its blur
    // hook without looking at the flag.
    showOnScreen(modal(false));
    act(() => navigation.navigate('Other'));
    expect(calls).toEqual(['visible false', 'closed']);
  });

  it("doesn't take the focus back once it closes", () => {
    showOnScreen(<FieldBehindWindow />);
    // No animation runs in the test's DOM, so the end of the fade is fired by hand, on the element
    // two levels above the dialog.
    fireEvent.animationEnd(document.querySelector('[aria-modal]')!.parentElement!.parentElement!);
    const field = screen.getByTestId('field');
    act(() => field.focus());
    // Shows that the open window really holds the focus. Without this step the last expectation
    // would also pass if it never did.
    expect(document.activeElement).not.toBe(field);
    fireEvent.click(screen.getByTestId('modal-close-button'));
    act(() => field.focus());
    expect(document.activeElement).toBe(field);
  });

  it('stays open after "activate"', () => {
    showOnScreen(modal(true));
    fireEvent.click(screen.getByTestId('modal-activate-button'));
    expect(calls).toEqual(['activated']);
  });
});

it('shows a text without a title once, and stays open after a confirmation', () => {
  const setVisibility = jest.fn();
  const onConfirm = jest.fn();
  showOnScreen(<ConfirmModal visibility text="Sure?" setVisibility={setVisibility} onConfirm={onConfirm} />);

  // Two matches would mean that the text was drawn both as the main and as the second line.
  expect(screen.getAllByText('Sure?')).toHaveLength(1);
  fireEvent.click(screen.getByTestId('modal-activate-button'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(setVisibility).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText(i18n.t('cancel')));
  expect(setVisibility).toHaveBeenCalledWith(false);
});

// Unlike `CustomModal`, `CardWindow` checks `open` before it reports, so a closed window makes no
// call.
it.each([true, false])('closes when another screen opens (open: %s)', (isOpen) => {
  const onClose = jest.fn();
  showOnScreen(<ConfirmSimpleModal open={isOpen} onClose={onClose} renderButtons={() => null} />);
  act(() => navigation.navigate('Other'));
  expect(onClose).toHaveBeenCalledTimes(isOpen ? 1 : 0);
});

it('reports a choice only when it is accepted, and numbers only the shown options', () => {
  const onChange = jest.fn();
  const options = ['none', 'day', 'week'].map((value) => ({ value, text: `every ${value}` }));
  showOnScreen(
    <SelectOption
      name="Interval"
      testID="field"
      options={options}
      selectedOption="none"
      hideOption={['none']}
      onChange={onChange}
    />,
  );
  // With `none` hidden, `day` is option 0 and `week` is option 1. If hidden options were counted,
  // `option-1` would be `day` and the last expectation would fail.
  const choose = (button: string) => {
    fireEvent.click(screen.getByTestId('field'));
    fireEvent.click(screen.getByTestId('option-1'));
    fireEvent.click(screen.getByTestId(`select-option-${button}-button`));
  };

  choose('cancel');
  fireEvent.click(screen.getByTestId('field'));
  // Nothing is checked after reopening: the cancelled `week` is forgotten, and the current `none`
  // isn't among the shown options.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  fireEvent.click(screen.getByTestId('select-option-cancel-button'));
  expect(onChange).not.toHaveBeenCalled();
  // The field still names the selected option, although the list hides it.
  expect(screen.getByTestId('field').textContent).toContain('every none');
  choose('accept');
  // Exactly one call in the whole test: the cancelled round left none behind.
  expect(onChange.mock.calls).toEqual([['week']]);
});
