import type { LayerSpecification } from 'maplibre-gl';
import type { ReactNode, Ref } from 'react';

/** Longitude first. */
export type Position = [longitude: number, latitude: number];

export type Bounds = { ne: Position; sw: Position };

/** What the map shows. */
export type Region = {
  zoom: number;
  /** The direction at the top of the screen, in degrees clockwise from north. */
  heading: number;
  bounds: Bounds;
  /** Moved by hand, not by the app. */
  isByUser: boolean;
};

/** Answers nothing while the map can't tell. */
export type MapViewHandle = {
  getZoom(): Promise<number | undefined>;
  /** The place under a point of the view. */
  getPosition(point: { x: number; y: number }): Promise<Position | undefined>;
};

export type CameraMove = {
  center?: Position;
  zoom?: number;
  pitch?: number;
  /** Height at the lower edge that something covers: the centre is meant for what lies above it. */
  bottomInset?: number;
  /** The same at the right edge. */
  rightInset?: number;
  /** Milliseconds. */
  duration?: number;
  mode?: 'flyTo' | 'easeTo';
};

export type CameraHandle = { move(to: CameraMove): void };

export type MapFailure =
  /** The map's own script didn't arrive; another attempt may bring it. */
  | 'offline'
  /** The device can't draw maps. */
  | 'unsupported';

export type MapCanvasProps = {
  /** What a screen reader calls the map. */
  label: string;
  styleUrl: string;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  pitchEnabled?: boolean;
  rotateEnabled?: boolean;
  /** Not for presses that a shape takes. */
  onPress?: (position: Position) => void;
  onRegionIsChanging?: (region: Region) => void;
  /** The map has come to rest. */
  onRegionDidChange?: (region: Region) => void;
  /** Once for each style, when all of it is in sight. */
  onStyleDrawn?: () => void;
  /** Each time the map has drawn all that is on it. */
  onDrawn?: () => void;
  onFailure?: (failure: MapFailure) => void;
  /** Camera, shapes, pins and pictures. */
  children?: ReactNode;
  ref?: Ref<MapViewHandle>;
};

export type CameraProps = {
  /** Where the map opens. */
  initial: { center: Position; zoom: number };
  /** The camera goes there whenever one of them changes, and otherwise leaves the person's own moves alone. */
  center?: Position;
  zoom?: number;
  minZoom: number;
  maxZoom: number;
  /** The area that can't be left. */
  bounds: Bounds;
  ref?: Ref<CameraHandle>;
};

type WithoutSource<Layer> = Layer extends { source: string } ? Omit<Layer, 'source'> : never;

/** A layer in the style language that the map's libraries share. */
export type ShapeLayer = WithoutSource<LayerSpecification>;

export type ShapeProps = {
  id: string;
  data: GeoJSON.GeoJSON;
  /** The same list each time: a new one draws the shape anew. */
  layers: ShapeLayer[];
  /** How far lines may be simplified. */
  tolerance?: number;
  /** Around the finger. */
  hitBox?: { width: number; height: number };
  /** Topmost first. */
  onPress?: (features: GeoJSON.Feature[]) => void;
};

export type PinProps = {
  position: Position;
  /** The point of the view that stands on the place, in shares of its width and height. */
  anchor?: { x: number; y: number };
  children: ReactNode;
};

export type PicturesProps = {
  /** Required image files by the names that layers use. */
  pictures: Record<string, number>;
  /** The shapes that use them. */
  children: ReactNode;
};

export type UserPositionProps = {
  /** Also a hidden one is reported. */
  isShown: boolean;
  /** Metres between two reports. */
  minDisplacement: number;
  onMove: (position: Position) => void;
};
