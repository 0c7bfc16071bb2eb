/** For error reports. `JSON.stringify` alone writes every `Error` as "{}". */
export const errorAsJson = (caught: unknown) =>
  JSON.stringify(caught instanceof Error ? { name: caught.name, message: caught.message } : caught);
