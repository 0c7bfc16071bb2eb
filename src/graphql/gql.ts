import { type DefinitionNode, type DocumentNode, Kind, parse } from 'graphql';

const nameOf = (definition: DefinitionNode) => ('name' in definition ? definition.name?.value : undefined);

/**
 * The tag of the generated documents. A document is only parsed when it is first used: parsing all of the nearly two hundred
 * would delay the start, and the home screen needs a few.
 */
export const gql = (texts: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode => {
  const read = () => {
    const definitions = [parse(texts.join(''), { noLocation: true }), ...fragments].flatMap(
      (part) => part.definitions,
    );
    // a fragment may be included several times, and servers refuse a second definition
    return [...new Map(definitions.map((definition) => [nameOf(definition), definition])).values()];
  };

  return Object.defineProperty({ kind: Kind.DOCUMENT } as DocumentNode, 'definitions', {
    enumerable: true,
    configurable: true,
    get() {
      const definitions = read();
      // replaces the getter by the value, since the client copies documents by their properties
      Object.defineProperty(this, 'definitions', { value: definitions, enumerable: true, writable: true });
      return definitions;
    },
  });
};
