import type { ComponentType } from 'react';

/** A component's page in the gallery, with all its states. */
export type GalleryEntry = { title: string; Cases: ComponentType };
