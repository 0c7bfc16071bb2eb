import { ApolloLink, type FetchResult, Observable, type ServerError } from '@apollo/client';
import { unauthorized } from '@/config/errorTexts';
import { NETWORK_FAILED } from '@/platform/fetch';
import { reportGraphQLErrors, reportNetworkError } from './failureReports';
import { verifyToken } from './signInCheck';

export const isUnauthorized = (
  errors: FetchResult['errors'] = [],
  { statusCode, result }: Partial<ServerError> = {},
) =>
  statusCode === 401 ||
  (typeof result === 'object' && result?.error_message === unauthorized) ||
  errors.some(({ message }) => message === unauthorized);

/**
 * Reports each failed operation once, and checks whether the sign-in has expired. An "Unauthorized" failure is passed
 * on only after the check: the sheet about the expired sign-in then opens before the screen's own alert.
 */
export const errorLink = new ApolloLink(
  (operation, forward) =>
    new Observable<FetchResult>((observer) => {
      // a failure status with data arrives twice: as an answer with errors, then as a failure
      let isReported = false;
      let check: Promise<void> | undefined;
      const failed = (errors?: FetchResult['errors'], error?: ServerError) => {
        if (isReported) return;
        isReported = true;
        const running = verifyToken();
        if (isUnauthorized(errors, error)) check = running;
        if (errors) reportGraphQLErrors(operation, errors);
      };
      const afterCheck = (deliver: () => void) => {
        if (check) check.then(deliver);
        else deliver();
      };

      const subscription = forward(operation).subscribe({
        next: (result) => {
          if (result.errors) failed(result.errors);
          afterCheck(() => observer.next(result));
        },
        error: (error: ServerError) => {
          const result = error.result as FetchResult | undefined;
          failed(result?.errors, error);
          reportNetworkError(operation, error);
          // HTML instead of JSON comes from a hotel's sign-in page, or from a proxy whose service is down
          if (error.name === 'ServerParseError') error.message = NETWORK_FAILED;
          afterCheck(() => observer.error(error));
        },
        complete: () => afterCheck(() => observer.complete()),
      });
      return () => subscription.unsubscribe();
    }),
);
