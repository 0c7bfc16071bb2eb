/*
 * Answers GraphQL requests sent by POST. A query is parsed and validated, checked for registration
 * if it comes from the app, and executed with a new context; the errors then decide the HTTP
 * status. Two maps live as long as the process: one holds results by query text, the other holds
 * registration errors by document object. The second works because the first returns the same
 * object for the same text.
 */
import { type DocumentNode, execute, GraphQLError, parse, validate } from 'graphql';
import type { Service } from '../../server/types.ts';
import { createContext, Refusals, RequestFailure } from './context.ts';
import { findUnregistered, hashesOf } from './registeredDocuments.ts';
import { resolvers } from './resolvers.ts';
import { createSchema } from './schema.ts';

type Body = { query?: string; operationName?: string; variables?: Record<string, unknown> };

/**
 * Built once and used for both validation and execution. Cached validation results rely on it
 * staying the same.
 */
const schema = createSchema(resolvers);

// cached, since the app sends the same documents many times
const documents = new Map<string, DocumentNode | readonly GraphQLError[]>();

/** Returns the parsed document, or its errors. */
function parseDocument(query: string) {
  const known = documents.get(query);
  if (known) return known;
  let result: DocumentNode | readonly GraphQLError[];
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    // A list means errors and an object means a valid document; the handler tells them apart by
    // the "kind" property. Failures are cached too, so a faulty query isn't parsed again.
    result = errors.length > 0 ? errors : document;
  } catch (error) {
    result = [error as GraphQLError];
  }
  documents.set(query, result);
  return result;
}

const registrationErrors = new Map<DocumentNode, GraphQLError | undefined>();

function registrationErrorOf(document: DocumentNode) {
  // Asks has() instead of testing the value, because undefined is a stored result too: everything
  // is registered. The message is therefore logged once per document.
  if (!registrationErrors.has(document)) {
    const names = findUnregistered(hashesOf(document)).join(', ');
    const error = names ? new GraphQLError(`Not registered at the gateway: ${names}`) : undefined;
    if (error) console.error(`${error.message}. "npm run codegen" tells how to register it.`);
    registrationErrors.set(document, error);
  }
  return registrationErrors.get(document);
}

/**
 * The graphql library wraps what a resolver throws and keeps it as originalError, so a Refusals
 * has to be unpacked there.
 */
const splitRefusals = (error: GraphQLError) =>
  error.originalError instanceof Refusals ? error.originalError.errors : [error];

const logUnexpected = (error: GraphQLError) => {
  const cause = error.originalError;
  // Errors made by refuse are ordinary answers for the app and aren't logged, nor are errors
  // without a cause. Other exceptions are logged with the path of their field.
  if (cause && !(cause instanceof GraphQLError)) console.error(`gateway ${error.path?.join('.')}:`, cause);
};

export const gateway: Service = {
  name: 'gateway',
  async handle(request, store) {
    if (request.method !== 'POST') return undefined;
    const { query = '', operationName, variables } = (request.body ?? {}) as Body;
    const document = parseDocument(query);
    if (!('kind' in document)) return { status: 400, json: { errors: document } };
    // journeys and developers may send any other query
    const isFromApp = 'application-tavlo-framework-type' in request.headers;
    // For requests from elsewhere this is false, and the check with its log message doesn't run at
    // all.
    const registrationError = isFromApp && registrationErrorOf(document);
    if (registrationError) return { status: 400, json: { errors: [registrationError] } };

    const result = await execute({
      schema,
      document,
      operationName,
      variableValues: variables,
      contextValue: createContext(request, store),
    });
    // One such failure replaces the whole response, including data that other fields returned.
    const failure = result.errors?.find(({ originalError }) => originalError instanceof RequestFailure);
    if (failure) return { status: 403, json: { error_message: failure.message } };

    // Splitting comes before logging, so that a Refusals isn't logged as an unexpected exception.
    // Without errors this stays undefined, and JSON leaves the key out.
    const errors = result.errors?.flatMap(splitRefusals);
    errors?.forEach(logUnexpected);
    // no data: the variables don't match the schema, and the operation wasn't executed
    return { status: 'data' in result ? 200 : 400, json: { ...result, errors } };
  },
};
