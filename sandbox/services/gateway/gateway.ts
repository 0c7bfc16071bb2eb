import { type DocumentNode, execute, GraphQLError, parse, validate } from 'graphql';
import type { Service } from '../../server/types.ts';
import { createContext, Refusals, RequestFailure } from './context.ts';
import { findUnregistered, hashesOf } from './registeredDocuments.ts';
import { resolvers } from './resolvers.ts';
import { createSchema } from './schema.ts';

type Body = { query?: string; operationName?: string; variables?: Record<string, unknown> };

const schema = createSchema(resolvers);

// the client sends the same documents again and again
const documents = new Map<string, DocumentNode | readonly GraphQLError[]>();

function read(query: string) {
  const known = documents.get(query);
  if (known) return known;
  let result: DocumentNode | readonly GraphQLError[];
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    result = errors.length > 0 ? errors : document;
  } catch (error) {
    result = [error as GraphQLError];
  }
  documents.set(query, result);
  return result;
}

const refusals = new Map<DocumentNode, GraphQLError | undefined>();

function refuseUnregistered(document: DocumentNode) {
  if (!refusals.has(document)) {
    const names = findUnregistered(hashesOf(document)).join(', ');
    const error = names ? new GraphQLError(`Not registered at the gateway: ${names}`) : undefined;
    if (error) console.error(`${error.message}. Run "npm run codegen" to read what to do.`);
    refusals.set(document, error);
  }
  return refusals.get(document);
}

const separate = (error: GraphQLError) =>
  error.originalError instanceof Refusals ? error.originalError.errors : [error];

const logUnexpected = (error: GraphQLError) => {
  const cause = error.originalError;
  if (cause && !(cause instanceof GraphQLError)) console.error(`gateway ${error.path?.join('.')}:`, cause);
};

export const gateway: Service = {
  name: 'gateway',
  async handle(request, store) {
    if (request.method !== 'POST') return undefined;
    const { query = '', operationName, variables } = (request.body ?? {}) as Body;
    const document = read(query);
    if (!('kind' in document)) return { status: 400, json: { errors: document } };
    // journeys and people who look at the sandbox by hand write queries of their own
    const isFromApp = 'application-tavlo-framework-type' in request.headers;
    const refusal = isFromApp && refuseUnregistered(document);
    if (refusal) return { status: 400, json: { errors: [refusal] } };

    const result = await execute({
      schema,
      document,
      operationName,
      variableValues: variables,
      contextValue: createContext(request, store),
    });
    const failure = result.errors?.find(({ originalError }) => originalError instanceof RequestFailure);
    if (failure) return { status: 403, json: { error_message: failure.message } };

    const errors = result.errors?.flatMap(separate);
    errors?.forEach(logUnexpected);
    // variables that don't fit stop the operation before it starts
    return { status: 'data' in result ? 200 : 400, json: { ...result, errors } };
  },
};
