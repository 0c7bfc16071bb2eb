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
 * What the mocked map has received: the props of its parts, and the camera's moves. A test replaces the modules of
 * `src/platform/map/` by this file, and fires the map's events through `canvas`.
 */
export const mapMock = {
  canvas: {} as MapCanvasProps,
  shapes: {} as Record<string, ShapeProps | undefined>,
  moves: [] as CameraMove[],
  zoom: 12.4,
};

export function MapCanvas(props: MapCanvasProps): ReactNode {
  mapMock.canvas = props;
  useImperativeHandle(props.ref, () => ({
    getZoom: async () => mapMock.zoom,
    // one pixel is one degree
    getPosition: async ({ x, y }) => [x, y],
  }));
  return props.children;
}

export function Camera({ ref }: CameraProps): ReactNode {
  useImperativeHandle(ref, () => ({ move: (to) => mapMock.moves.push(to) }));
  return null;
}

export function Shape(props: ShapeProps): ReactNode {
  mapMock.shapes[props.id] = props;
  return null;
}

export const Pin = ({ children }: PinProps) => children;
export const Pictures = ({ children }: PicturesProps) => children;
export const UserPosition = () => null;
