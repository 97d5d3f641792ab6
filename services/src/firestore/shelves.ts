import type { Doc } from './documents.ts';
import { getField } from './values.ts';

/** The fields by which a learner's own documents are found among those of everybody. */
export const indexedFields = ['userIds', 'userId', 'linkData.conversationId'] as const;

export type IndexedField = (typeof indexedFields)[number];

/** Stands for the documents of a collection whose field is this text, or is a list that holds it. */
export const shelfOf = (collection: string, field: IndexedField, text: string): string =>
  JSON.stringify([collection, field, text]);

export const collectionOf = (name: string): string => name.slice(0, name.lastIndexOf('/'));

/** The shelves on which a document stands. */
export function shelvesOf(doc: Doc | null): string[] {
  if (!doc) return [];
  return indexedFields.flatMap((field) => {
    const value = getField(doc.fields, field.split('.'));
    return (value?.arrayValue?.values ?? [value]).flatMap((member) =>
      member?.stringValue === undefined
        ? []
        : [shelfOf(collectionOf(doc.name), field, member.stringValue)],
    );
  });
}
