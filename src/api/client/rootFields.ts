/*
 * Lists an operation's root fields; the cast holds only without fragments at the root.
 */
import type { DocumentNode } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { FieldNode } from 'graphql';

export const rootFieldsOf = (query: DocumentNode) =>
  getMainDefinition(query).selectionSet.selections as readonly FieldNode[];
