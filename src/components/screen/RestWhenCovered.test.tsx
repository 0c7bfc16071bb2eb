/*
 * Checks that a covered list stops drawing rows, is shown again once it has a size, and has then
 * caught up with a changed context. Height and `ResizeObserver` are faked: `resize` sets the
 * height and calls the component's callback, while setting `height` alone plays the moment when
 * the size has changed and nobody has been told.
 */
import { act, render, screen } from '@testing-library/react';
import { createContext, memo, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { lightTheme } from '@/theme/themes';
import { RestWhenCovered } from './RestWhenCovered';

const Person = createContext('');

const Named = memo(function Named({ children }: { children?: ReactNode }) {
  return (
    <div>
      {useContext(Person)}
      {children}
    </div>
  );
});

const Row = memo(() => <Named />);

/**
 * Memoised and without props, so when the app renders anew, what is inside hears of a new person
 * from the context alone.
 */
const Page = memo(() => (
  <RestWhenCovered>
    <Named>
      <Row />
    </Named>
  </RestWhenCovered>
));

const App = ({ person }: { person: string }) => (
  <ThemeProvider theme={lightTheme}>
    <Person.Provider value={person}>
      <Named>
        <Page />
      </Named>
    </Person.Provider>
  </ThemeProvider>
);

let height = 800;
let onResize = () => {};
/** Observed since the last frame: then any size is told, else only a change. */
let isNew = false;

beforeEach(() => {
  height = 800;
  jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockImplementation(() => height);
  jest.spyOn(window, 'ResizeObserver').mockImplementation((callback) => {
    onResize = callback as () => void;
    const observe = () => {
      isNew = true;
    };
    return { observe, unobserve() {}, disconnect() {} };
  });
});

const resize = (to: number) => {
  height = to;
  isNew = false;
  return act(async () => onResize());
};

test('what changes while a list is covered reaches all of its rows', async () => {
  const { rerender } = render(<App person="ana" />);
  await resize(0);
  await act(async () => rerender(<App person="ion" />));
  await resize(800);
  // The three are the one around the page, the one in it and the one in the row.
  expect(screen.getAllByText('ion')).toHaveLength(3);
});

/** Draws one more row for as long as there is room. */
function Greedy({ rows }: { rows: number }) {
  const [drawn, setDrawn] = useState(1);
  // Without a height each layout pass adds a row and so causes the next pass. Nothing but the rest
  // stops it before `rows`.
  useLayoutEffect(() => {
    if (!height && drawn < rows) setDrawn(drawn + 1);
  });
  return <output>{drawn}</output>;
}

const page = (rows: number) => (
  <ThemeProvider theme={lightTheme}>
    <RestWhenCovered>
      <Greedy rows={rows} />
    </RestWhenCovered>
  </ThemeProvider>
);

test('a list that changes in the moment when it is covered draws no more of its rows', async () => {
  const { rerender } = render(page(40));
  await resize(800);
  // Not told to the observer: the component has to notice it during the render that follows.
  height = 0;
  await act(async () => rerender(page(41)));
  await resize(0);
  await resize(800);
  // A row may still be added in each of the few passes before the rest begins, hence a limit far
  // below 41 and no exact number.
  expect(Number(screen.getByRole('status').textContent)).toBeLessThan(5);
});

test('a list that is back before anybody is told of its size is shown', async () => {
  const { rerender } = render(page(40));
  await resize(800);
  height = 0;
  rerender(page(41));
  // The observer reports only if it was asked to observe again. Without that no callback would
  // come, and the list would stay hidden.
  if (isNew) await resize(800);
  // Queries by role pass over hidden elements, so a list that still rests counts as missing.
  expect(screen.queryByRole('status')).not.toBeNull();
});
