/*
 * Turns failures into error reports. For a failed GraphQL operation, `describe` collects the
 * query, the variables and a curl command that repeats the request; variables and headers go
 * through `withoutSecrets` before either text is built from them. Network errors are then sent as
 * exceptions, errors within an answer as messages. A failure outside of an operation is reported
 * as a single line of text.
 */
import type { Operation } from '@apollo/client';
import { type GraphQLFormattedError, print } from 'graphql';
import { backendHosts, HostsName } from '@/config/backends';
import { errorAsJson } from '@/platform/errorAsJson';
import { captureException, captureMessage, type ErrorReport } from '@/platform/errorReporter';
import { withoutSecrets } from '@/platform/withoutSecrets';

// the report's reader pastes the text into a shell, and it holds what users typed
const quoted = (text: string) => `'${text.replaceAll("'", "'\\''")}'`;

/**
 * The method is the one part that isn't quoted, so callers must pass a fixed word. In the others
 * `it's` becomes `'it'\''s'`, which a shell reads as one argument.
 */
const constructCurl = (
  method: string,
  url: string,
  headers: Record<string, string> = {},
  body?: Record<string, unknown>,
) =>
  [
    `curl -v -X ${method.toUpperCase()} ${quoted(url)}`,
    ...Object.entries(headers).map(([name, value]) => `-H ${quoted(`${name}: ${value}`)}`),
    ...(body ? [`--data-raw ${quoted(JSON.stringify(body))}`] : []),
  ].join(' ');

const getDataFromOperation = (
  { operationName, variables, query: document }: Pick<Operation, 'operationName' | 'variables' | 'query'>,
  headers: Record<string, string>,
) => {
  // `print` spreads the document over several lines; the report and the curl body hold it as one.
  const query = print(document).replace(/\s+/g, ' ');
  return {
    query,
    curl: constructCurl(
      'post',
      backendHosts[HostsName.master].url,
      { ...headers, 'Content-Type': 'application/json' },
      { operationName, variables, query },
    ),
  };
};

/** By operation: variables with users' messages, complaints and searches in messages. */
const privateVariables: Record<string, string[]> = {
  SendUserMessage: ['text'],
  GetSearchMessages: ['query'],
  AddComplaint: ['description'],
  AdComplain: ['description'],
};

const describe = (operation: Operation, errorType: 'network-error' | 'graphql-error') => {
  const { operationName, query: document } = operation;
  const variables = withoutSecrets(operation.variables, privateVariables[operationName]);
  // The filtered variables are passed instead of the whole `operation`, because the curl body is
  // built from them too.
  const { query, curl } = getDataFromOperation(
    { operationName, variables, query: document },
    withoutSecrets(operation.getContext().headers ?? {}),
  );
  // `satisfies` checks the shape but keeps the exact type, so `contexts` is known to exist where
  // it is spread below.
  return {
    level: 'info',
    tags: { errorType, operationName },
    contexts: {
      'Request Data': {
        query: { queryString: query },
        stringifyVars: { stringifyVars: JSON.stringify(variables) },
      },
    },
    attachments: [{ filename: 'curl.txt', data: curl }],
  } satisfies ErrorReport;
};

export const reportNetworkError = (operation: Operation, error: Error) =>
  captureException(
    new Error(`[Network error]: Operation: ${operation.operationName} [Network error]: ${error}`),
    describe(operation, 'network-error'),
  );

/**
 * `contexts` is spread again because the new object would otherwise replace it and lose the
 * request data. Without errors, `false` is spread, which adds no entry.
 */
export const reportGraphQLErrors = (operation: Operation, errors: readonly GraphQLFormattedError[]) => {
  const report = describe(operation, 'graphql-error');
  captureMessage(`[GraphQL error]: Operation: ${operation.operationName}`, {
    ...report,
    contexts: {
      ...report.contexts,
      ...(errors.length > 0 && { 'GraphQL Errors': { errors: { array: JSON.stringify(errors) } } }),
    },
  });
};

/** For failures outside of an operation. `text` is one of the fixed texts. */
export const reportFailure = (text: string, error: unknown) =>
  captureMessage(`${text}: ${errorAsJson(error)}`);
