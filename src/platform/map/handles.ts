/** Longitude first. */
export type Position = [longitude: number, latitude: number];

export type MapViewHandle = {
  getZoom(): Promise<number>;
  /** The place under a point of the view. */
  getPosition(point: { x: number; y: number }): Promise<Position>;
};

export type CameraMove = {
  center?: Position;
  zoom?: number;
  pitch?: number;
  /** Milliseconds. */
  duration?: number;
  mode?: 'flyTo' | 'easeTo';
};

export type CameraHandle = { move(to: CameraMove): void };
