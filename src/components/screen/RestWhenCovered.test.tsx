import { act, render, screen } from '@testing-library/react';
import { createContext, memo, type ReactNode, useContext } from 'react';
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

test('what changes while a list is covered reaches all of its rows', async () => {
  let height = 800;
  let onResize = () => {};
  jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockImplementation(() => height);
  jest.spyOn(window, 'ResizeObserver').mockImplementation((callback) => {
    onResize = callback as () => void;
    return { observe() {}, unobserve() {}, disconnect() {} };
  });
  const resize = (to: number) => {
    height = to;
    return act(async () => onResize());
  };

  const { rerender } = render(<App person="ana" />);
  await resize(0);
  await act(async () => rerender(<App person="ion" />));
  await resize(800);
  expect(screen.getAllByText('ion')).toHaveLength(3);
});
