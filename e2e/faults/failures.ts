/** The app's patience with a request, in ms, shortened so that nobody waits for it. */
export const REQUEST_LIMIT = 8000;

/** The same for what takes money, which a service may do late. */
export const PAYMENT_LIMIT = 12_000;

type Failure = {
  /** What the sandbox does with the request. */
  fault: Record<string, unknown>;
  /** Of REST services, which word it in another way. */
  restFault?: Record<string, unknown>;
  /** Whether the action still succeeds: without a word here it must not look so. */
  success?: 'certain' | 'possible';
  /** Only for requests that change something. */
  needsChange?: true;
};

export const failures = {
  'answers 500': { fault: { status: 500 } },
  'answers an error': {
    fault: { errors: [{ message: 'Out of order' }] },
    restFault: { status: 400, body: { error_code: 'out_of_order', error_message: 'Out of order' } },
  },
  'answers null': { fault: { status: 200, body: { data: null } }, restFault: { status: 200, body: 'null' } },
  'answers nothing': { fault: { status: 200, body: '' } },
  'is cut off': { fault: { drop: true } },
  'comes late': { fault: { delayMs: REQUEST_LIMIT / 4 }, success: 'certain' },
  'never comes': { fault: { hang: true } },
  'is done, but its answer is lost': { fault: { lose: true }, success: 'possible' },
  'is done, but answers an error': {
    fault: { errors: [{ message: 'Internal server error' }], acts: true },
    restFault: { status: 500, acts: true },
    success: 'possible',
    needsChange: true,
  },
} satisfies Record<string, Failure>;

export type FailureName = keyof typeof failures;

export const failureNames = Object.keys(failures) as FailureName[];

export const failureOf = (name: FailureName): Failure => failures[name];
