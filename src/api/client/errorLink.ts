import { ApolloLink, type FetchResult, Observable, type ServerError } from '@apollo/client';
import { NETWORK_FAILED } from '@/platform/fetch';
import { reportGraphQLErrors, reportNetworkError } from './failureReports';
import { verifyToken } from './signInCheck';

/** Reports a failed operation and checks the sign-in, once for each, and hands the failure on. */
export const errorLink = new ApolloLink(
  (operation, forward) =>
    new Observable<FetchResult>((observer) => {
      // a failure status with data arrives twice: as an answer with errors, then as a failure
      let isReported = false;
      const failed = (errors?: FetchResult['errors']) => {
        if (isReported) return;
        isReported = true;
        verifyToken();
        if (errors) reportGraphQLErrors(operation, errors);
      };

      const subscription = forward(operation).subscribe({
        next: (result) => {
          if (result.errors) failed(result.errors);
          observer.next(result);
        },
        error: (error: ServerError) => {
          const result = error.result as FetchResult | undefined;
          failed(result?.errors);
          reportNetworkError(operation, error);
          // a page in place of an answer comes from a hotel's network, or from a proxy whose service is down
          if (error.name === 'ServerParseError') error.message = NETWORK_FAILED;
          observer.error(error);
        },
        complete: () => observer.complete(),
      });
      return () => subscription.unsubscribe();
    }),
);
