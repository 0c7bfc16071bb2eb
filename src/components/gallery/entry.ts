import type { ComponentType } from 'react';

/** One component of the gallery, in all its states. */
export type GalleryEntry = { title: string; Cases: ComponentType };
