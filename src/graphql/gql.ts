import { type DefinitionNode, type DocumentNode, Kind, parse } from 'graphql';

const nameOf = (definition: DefinitionNode) => ('name' in definition ? definition.name?.value : undefined);

/**
 * The tag of the generated documents. A document is parsed when something first reads it: the home screen uses
 * a handful of the nearly two hundred, and parsing them all would hold up the start.
 */
export const gql = (texts: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode => {
  const read = () => {
    const definitions = [parse(texts.join(''), { noLocation: true }), ...fragments].flatMap(
      (part) => part.definitions,
    );
    // fragments reach each other by several ways, and servers refuse a second definition
    return [...new Map(definitions.map((definition) => [nameOf(definition), definition])).values()];
  };

  return Object.defineProperty({ kind: Kind.DOCUMENT } as DocumentNode, 'definitions', {
    enumerable: true,
    configurable: true,
    get() {
      const definitions = read();
      // a plain value from now on: the client copies documents property by property
      Object.defineProperty(this, 'definitions', { value: definitions, enumerable: true, writable: true });
      return definitions;
    },
  });
};
