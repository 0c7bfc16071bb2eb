/** The app's time-out for requests in ms, shortened for these tests. */
export const REQUEST_LIMIT = 8000;

/** The time-out for payments, which services may handle more slowly. */
export const PAYMENT_LIMIT = 12_000;

type Failure = {
  /** The fault that the sandbox applies to the request. */
  fault: Record<string, unknown>;
  /** The same fault in the format of REST services. */
  restFault?: Record<string, unknown>;
  /** Whether the action succeeds all the same. By default it fails, and the app must not show a success. */
  success?: 'certain' | 'possible';
  /** Only for requests that change data, or only for those that read it. */
  only?: 'changes' | 'reads';
};

export const failures = {
  'answers 500': { fault: { status: 500 } },
  'answers an error': {
    fault: { errors: [{ message: 'Out of order' }] },
    restFault: { status: 400, body: { error_code: 'out_of_order', error_message: 'Out of order' } },
  },
  'answers null': { fault: { status: 200, body: { data: null } }, restFault: { status: 200, body: 'null' } },
  'answers nothing': { fault: { status: 200, body: '' } },
  'has a bad row': { fault: { badRows: true }, success: 'certain', only: 'reads' },
  'is cut off': { fault: { drop: true } },
  'comes late': { fault: { delayMs: REQUEST_LIMIT / 4 }, success: 'certain' },
  'never comes': { fault: { hang: true } },
  'is done, but its answer is lost': { fault: { lose: true }, success: 'possible' },
  'is done, but answers an error': {
    fault: { errors: [{ message: 'Internal server error' }], acts: true },
    restFault: { status: 500, acts: true },
    success: 'possible',
    only: 'changes',
  },
} satisfies Record<string, Failure>;

export type FailureName = keyof typeof failures;

export const failureNames = Object.keys(failures) as FailureName[];

export const failureOf = (name: FailureName): Failure => failures[name];
