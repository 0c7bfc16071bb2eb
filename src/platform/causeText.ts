/** What was caught, as messages to the developers hold it: JSON alone writes every `Error` as "{}". */
export const causeText = (caught: unknown) =>
  JSON.stringify(caught instanceof Error ? { name: caught.name, message: caught.message } : caught);
