const MIN_VELOCITY_TO_SLIDE = 300;
const MIN_DISTANCE_TO_SLIDE = 2.5;
const MIN_VELOCITY_TO_SWIPE_DOWN_UP_TO_CLOSE = 400;

type Drag = {
  travel: number;
  /** Points per second; negative towards the start. */
  speed: number;
};

/** The page to settle on after a horizontal drag on page `index`. */
export function pageAfterDrag({
  index,
  listLength,
  travel,
  speed,
  width,
}: Drag & { index: number; listLength: number; width: number }) {
  'worklet';
  const distance = Math.abs(travel);
  const isFlick = Math.abs(speed) > MIN_VELOCITY_TO_SLIDE && distance > MIN_DISTANCE_TO_SLIDE;
  if (distance <= width / 2 && !isFlick) return index;

  const page = index + (travel > 0 ? -1 : 1);
  return page >= 0 && page < listLength ? page : index;
}

/** Whether the gallery closes after a vertical drag. */
export function isClosingDrag({ travel, speed, height }: Drag & { height: number }) {
  'worklet';
  return Math.abs(travel) > height / 2 || Math.abs(speed) > MIN_VELOCITY_TO_SWIPE_DOWN_UP_TO_CLOSE;
}
