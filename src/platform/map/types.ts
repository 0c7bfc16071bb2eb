import type { LayerSpecification } from 'maplibre-gl';
import type { ReactNode, Ref } from 'react';

/** Longitude first. */
export type Position = [longitude: number, latitude: number];

type Bounds = { ne: Position; sw: Position };

/** The visible part of the map. */
export type Region = {
  zoom: number;
  /** The direction at the top of the screen, in degrees clockwise from north. */
  heading: number;
  bounds: Bounds;
  /** Moved by the user, not by the app. */
  isByUser: boolean;
};

/** Resolves to `undefined` while the map isn't ready. */
export type MapViewHandle = {
  getZoom(): Promise<number | undefined>;
  /** The place under a point of the view. */
  getPosition(point: { x: number; y: number }): Promise<Position | undefined>;
};

export type CameraMove = {
  center?: Position;
  zoom?: number;
  pitch?: number;
  /** Height that is covered at the lower edge. `center` is the middle of the remaining area. */
  bottomInset?: number;
  /** The same at the right edge. */
  rightInset?: number;
  /** Milliseconds. */
  duration?: number;
  mode?: 'flyTo' | 'easeTo';
};

export type CameraHandle = { move(to: CameraMove): void };

export type MapFailure =
  /** The map's script didn't load. A retry may help. */
  | 'offline'
  /** The device can't show maps. */
  | 'unsupported';

export type MapCanvasProps = {
  /** The map's name for screen readers. */
  label: string;
  styleUrl: string;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  pitchEnabled?: boolean;
  rotateEnabled?: boolean;
  /** Not called for presses on a shape with `onPress`. */
  onPress?: (position: Position) => void;
  onRegionIsChanging?: (region: Region) => void;
  /** The map has stopped moving. */
  onRegionDidChange?: (region: Region) => void;
  /** Called once for each style, when it is fully rendered. */
  onStyleDrawn?: () => void;
  /** Called each time the map has finished rendering. */
  onDrawn?: () => void;
  onFailure?: (failure: MapFailure) => void;
  /** Camera, shapes, pins and pictures. */
  children?: ReactNode;
  ref?: Ref<MapViewHandle>;
};

export type CameraProps = {
  /** The map's first position. */
  initial: { center: Position; zoom: number };
  /** The camera moves there when `center` or `zoom` changes. Between changes the user can move the map freely. */
  center?: Position;
  zoom?: number;
  minZoom: number;
  maxZoom: number;
  /** The map can't be moved out of this area. */
  bounds: Bounds;
  ref?: Ref<CameraHandle>;
};

type WithoutSource<Layer> = Layer extends { source: string } ? Omit<Layer, 'source'> : never;

/** A layer in the style specification that both map libraries use. */
export type ShapeLayer = WithoutSource<LayerSpecification>;

export type ShapeProps = {
  id: string;
  data: GeoJSON.GeoJSON;
  /** Pass the same array each time: a new one rebuilds the shape. */
  layers: ShapeLayer[];
  /** How far lines may be simplified. */
  tolerance?: number;
  /** The area around the finger that counts as pressed. */
  hitBox?: { width: number; height: number };
  /** Topmost first. */
  onPress?: (features: GeoJSON.Feature[]) => void;
};

export type PinProps = {
  position: Position;
  /** The point of the view that lies on the position, as fractions of its width and height. */
  anchor?: { x: number; y: number };
  children: ReactNode;
};

export type PicturesProps = {
  /** Required image files, by the names that layers use. */
  pictures: Record<string, number>;
  /** The shapes that use the pictures. */
  children: ReactNode;
};

export type UserPositionProps = {
  /** `onMove` is called even if the position isn't shown. */
  isShown: boolean;
  /** Metres between two reports. */
  minDisplacement: number;
  onMove: (position: Position) => void;
};
