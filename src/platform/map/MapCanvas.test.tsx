import { act, render } from '@testing-library/react';
import { createRef, type RefObject } from 'react';
import type { MapViewHandle } from './types';

const mockMap = { getZoom: jest.fn(async () => 7), finishStyle: () => {} };
jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: ({
    ref,
    onDidFinishLoadingStyle,
  }: {
    ref: RefObject<object>;
    onDidFinishLoadingStyle: () => void;
  }) => {
    mockMap.finishStyle = onDidFinishLoadingStyle;
    ref.current = mockMap;
    return null;
  },
}));

// the browser has a file of its own
const { MapCanvas } = jest.requireActual('./MapCanvas.tsx');

it('asks nothing of a map that has no style yet: Android would end the app', async () => {
  const ref = createRef<MapViewHandle>();
  render(<MapCanvas ref={ref} label="" styleUrl="https://map.example/style.json" />);
  expect(await ref.current?.getZoom()).toBeUndefined();
  expect(mockMap.getZoom).not.toHaveBeenCalled();
  act(() => mockMap.finishStyle());
  expect(await ref.current?.getZoom()).toBe(7);
});
