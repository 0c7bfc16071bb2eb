import { type ReactNode, useImperativeHandle } from 'react';
import type {
  CameraMove,
  CameraProps,
  MapCanvasProps,
  PicturesProps,
  PinProps,
  ShapeProps,
} from '@/platform/map/types';

/**
 * A mock of the platform's map, which needs a real screen. A test mocks the modules of the map's parts by this one, fires the
 * map's events through `canvas`, and reads what was rendered.
 */
export const standInMap = {
  canvas: {} as MapCanvasProps,
  shapes: {} as Record<string, ShapeProps | undefined>,
  moves: [] as CameraMove[],
  zoom: 12.4,
};

export function MapCanvas(props: MapCanvasProps): ReactNode {
  standInMap.canvas = props;
  useImperativeHandle(props.ref, () => ({
    getZoom: async () => standInMap.zoom,
    // one pixel is one degree
    getPosition: async ({ x, y }) => [x, y],
  }));
  return props.children;
}

export function Camera({ ref }: CameraProps): ReactNode {
  useImperativeHandle(ref, () => ({ move: (to) => standInMap.moves.push(to) }));
  return null;
}

export function Shape(props: ShapeProps): ReactNode {
  standInMap.shapes[props.id] = props;
  return null;
}

export const Pin = ({ children }: PinProps) => children;
export const Pictures = ({ children }: PicturesProps) => children;
export const UserPosition = () => null;
