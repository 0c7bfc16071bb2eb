/** A text in both interface languages. */
export type Text = { ro: string; ru: string };

/** Whole seconds since 1970. */
export type Seconds = number;
