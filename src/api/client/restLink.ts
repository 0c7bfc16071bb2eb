import { ApolloLink, type FetchResult, Observable, type Operation } from '@apollo/client';
import { throwServerError } from '@apollo/client/link/utils';
import {
  argumentsObjectFromField,
  createFragmentMap,
  type FragmentMap,
  getDefaultValues,
  getFragmentDefinitions,
  getMainDefinition,
  getOperationDefinition,
  resultKeyNameFromField,
} from '@apollo/client/utilities';
import { type FieldNode, Kind, type SelectionSetNode } from 'graphql';
import { DomainNamesEnum, type EndpointsDomains } from '@/config/endpointDomains';
import { appFetch } from '@/platform/fetch';
import { settings } from '@/platform/settings';
import { fillPath, type RestArguments } from './restPath';

type Json = Record<string, unknown>;

/**
 * The arguments of `@rest(…)` on a document's root field. The field's own arguments fill the path (see `fillPath`), and
 * its argument `input` is the body. The selected fields have the service's names, with the app's names as aliases. An
 * object without a selection is returned whole, and a missing field is null.
 */
type RestAnnotation = {
  endpoint?: 'base' | 'v3' | 'topbar' | 'chat' | 'map';
  type?: string;
  path: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  bodySerializer?: 'formSimpleSerializer';
};

const addresses = (endpoints: EndpointsDomains) => ({
  base: endpoints[DomainNamesEnum.API_TAVLO],
  v3: `${endpoints[DomainNamesEnum.API_TAVLO]}/api/v3`,
  topbar: endpoints[DomainNamesEnum.TOPBAR],
  chat: `${endpoints[DomainNamesEnum.TOPBAR]}/chat/ajax`,
  map: `${settings.MAP_URL}/ru/map/webmap`,
});

/**
 * An array under one of these names gives a form entry for each element. Other arrays become one
 * text: [1, 2] is sent as "1,2".
 */
const REPEATED_FORM_FIELDS = ['files', 'ads_ids'];

const formSimpleSerializer = (body: Json) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(body)) {
    if (value === undefined || value === null) continue;
    // Without the length check an empty array would give no entry at all; with it there is one
    // entry with an empty text.
    const isRepeated = REPEATED_FORM_FIELDS.includes(name) && Array.isArray(value) && value.length > 0;
    for (const part of isRepeated ? value : [value]) form.append(name, String(part));
  }
  return form;
};

const bodyOf = ({ method = 'GET', bodySerializer }: RestAnnotation, input: unknown) => {
  if (method === 'GET' || input === undefined || input === null) return {};
  // the platform sets a form's own content type, with its boundary
  if (bodySerializer) return { body: formSimpleSerializer(input as Json) };
  return { body: JSON.stringify(input), contentType: 'application/json' };
};

const NO_CONTENT = 204;

/**
 * An empty answer to a GET with status 200 isn't let through: JSON.parse throws on it, so the
 * request fails instead of giving an empty object.
 */
const parseAnswer = (response: Response, text: string, isQuestion: boolean): unknown => {
  // a successful change may have an empty answer
  if (text === '' && (!isQuestion || !response.ok || response.status === NO_CONTENT)) return {};
  try {
    return JSON.parse(text);
  } catch (error) {
    // An error page needn't be JSON: its text is returned, so that the caller can throw an error
    // with the status.
    if (!response.ok) return text;
    throw Object.assign(error as Error, {
      name: 'ServerParseError',
      statusCode: response.status,
      bodyText: text,
    });
  }
};

/**
 * The spread comes last, so a `__typename` that the object already has wins over the given one.
 * Lists are typed item by item.
 */
const withTypename = (value: unknown, typename?: string): unknown => {
  if (Array.isArray(value)) return value.map((item) => withTypename(item, typename));
  return typename && typeof value === 'object' && value !== null ? { __typename: typename, ...value } : value;
};

// adverts need a type to get their own cache entries
const withItemTypes = (type: string | undefined, value: unknown): unknown => {
  const { chunks, ads } = (value ?? {}) as { chunks?: Json[]; ads?: Json[] };
  if (type === 'Booster' && Array.isArray(chunks)) {
    const typed = chunks.map((chunk) => ({ ...chunk, boosters: withTypename(chunk.boosters, 'AdListItem') }));
    return { ...(value as Json), chunks: typed };
  }
  if (type === 'OwnAd' && ads) return { ...(value as Json), ads: withTypename(ads, 'MyAd') };
  return value;
};

/** Returns the selected fields, under the app's names. */
const select = (
  value: unknown,
  selectionSet: SelectionSetNode | undefined,
  fragments: FragmentMap,
): unknown => {
  if (Array.isArray(value)) return value.map((item) => select(item, selectionSet, fragments));
  if (!selectionSet) return value ?? null;
  // older services answer "" or false for a missing object, which the cache couldn't read back
  if (typeof value !== 'object' || value === null) return null;

  const selected: Json = {};
  for (const selection of selectionSet.selections) {
    if (selection.kind === Kind.FIELD) {
      const member = (value as Json)[selection.name.value];
      // A missing `__typename` is left out, where other missing fields become null.
      if (selection.name.value === '__typename' && member === undefined) continue;
      selected[resultKeyNameFromField(selection)] = select(member, selection.selectionSet, fragments);
    } else {
      // A fragment's fields are merged into the same object. Its type condition isn't checked.
      const fragment = selection.kind === Kind.INLINE_FRAGMENT ? selection : fragments[selection.name.value];
      Object.assign(selected, select(value, fragment?.selectionSet, fragments));
    }
  }
  return selected;
};

const findAnnotated = ({ query, variables }: Operation) => {
  for (const field of getMainDefinition(query).selectionSet.selections as FieldNode[]) {
    const directive = field.directives?.find(({ name }) => name.value === 'rest');
    if (directive)
      return { field, annotation: argumentsObjectFromField(directive, variables) as RestAnnotation };
  }
  return undefined;
};

const argumentsOf = (field: FieldNode, { query, variables }: Operation) => {
  // An undefined variable would overwrite its default in the spread below: with the default `page:
  // 1`, `{ page: undefined }` still gives 1. An explicit null stays and replaces the default.
  const given = Object.entries(variables).filter(([, value]) => value !== undefined);
  const defaults = getDefaultValues(getOperationDefinition(query));
  return (argumentsObjectFromField(field, { ...defaults, ...Object.fromEntries(given) }) ??
    {}) as RestArguments;
};

/** Sends documents whose root field has `@rest` as REST requests, and forwards all others. */
export const createRestLink = (endpoints: EndpointsDomains) => {
  // Read once for each link: a later change of `settings.MAP_URL` doesn't reach a link that
  // exists.
  const endpointAddresses = addresses(endpoints);

  const run = async (
    operation: Operation,
    field: FieldNode,
    annotation: RestAnnotation,
    signal: AbortSignal,
  ) => {
    const { endpoint = 'v3', type, path, method = 'GET' } = annotation;
    const args = argumentsOf(field, operation);
    const { body, contentType } = bodyOf(annotation, args.input);
    const { headers, fetchOptions } = operation.getContext();
    const { token, auth, ...anonymous } = headers;

    // `fetchOptions` are spread last and replace members of the same name: a `signal` among them
    // would cut the request off from the cancelling below.
    const response = await appFetch(endpointAddresses[endpoint] + fillPath(path, args), {
      method,
      headers: {
        // the map service must not get the user's token
        ...(endpoint === 'map' ? anonymous : headers),
        ...(contentType && { 'Content-Type': contentType }),
      },
      body,
      signal,
      ...fetchOptions,
    });
    const answer = parseAnswer(response, await response.text(), method === 'GET');
    // Checked after parsing, so that the thrown error carries the service's own answer besides the
    // status.
    if (!response.ok) {
      throwServerError(response, answer, `Response not successful: Received status code ${response.status}`);
    }

    const typed = withTypename(withItemTypes(type, answer), type);
    const fragments = createFragmentMap(getFragmentDefinitions(operation.query));
    return { data: { [resultKeyNameFromField(field)]: select(typed, field.selectionSet, fragments) } };
  };

  return new ApolloLink((operation, forward) => {
    const annotated = findAnnotated(operation);
    if (!annotated) return forward(operation);

    // Nothing is sent until somebody subscribes, and each subscription sends its own request.
    return new Observable<FetchResult>((observer) => {
      const controller = new AbortController();
      // `run` is async, so what it throws before sending, such as `fillPath` on a missing path
      // segment, also reaches `observer.error`.
      run(operation, annotated.field, annotated.annotation, controller.signal)
        .then((result) => {
          observer.next(result);
          observer.complete();
        })
        .catch((error) => observer.error(error));
      // Unsubscribing aborts the signal that the request was given; once the answer is read this
      // changes nothing.
      return () => controller.abort();
    });
  });
};
