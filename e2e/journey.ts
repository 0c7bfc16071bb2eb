import type { Page } from 'playwright-core';

type LogEntry = {
  n: number;
  service: string;
  method: string;
  path: string;
  operation?: string;
  // biome-ignore lint/suspicious/noExplicitAny: journeys read whatever the app sent
  variables?: any;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: journeys read whatever the app sent
  body: any;
  status: number | null;
};

export type Sandbox = {
  url: string;
  log(operation?: string): Promise<LogEntry[]>;
  clearLog(): Promise<void>;
  fault(fault: Record<string, unknown>): Promise<void>;
  clearFaults(): Promise<void>;
  state(change: Record<string, unknown>): Promise<void>;
  revoke(login: string): Promise<void>;
};

export type JourneyTools = {
  page: Page;
  sandbox: Sandbox;
  /** Opens the app; `query` is the part of the address after "?". */
  open(query?: string): Promise<void>;
  /** Saves a picture under dist/screenshots when SCREENSHOTS is set. */
  picture(name: string): Promise<void>;
};

export type JourneySettings = {
  /** Page errors and refused documents that this journey provokes on purpose. */
  expectedErrors?: RegExp;
  /** Without it this journey's person has already seen every tour. */
  withTours?: boolean;
  width?: number;
  height?: number;
};

export type Journey = {
  name: string;
  settings: JourneySettings;
  walk: (tools: JourneyTools) => Promise<void>;
};

export const journey = (name: string, walk: Journey['walk'], settings: JourneySettings = {}): Journey => ({
  name,
  settings,
  walk,
});
