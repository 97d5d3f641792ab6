import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { db } from '@/core/backend/backend';
import {
  type Condition,
  type PlatformQueryDocument,
  platformCollection,
  platformOnSnapshotQuery,
  platformQuery,
} from '@/core/platform/cloud/database';

type LiveQuery = {
  /** The path of the collection. Without one there is nothing to find. */
  path: string | null | undefined;
  whereConstraints?: Condition[];
  orderByConstraints?: [field: string, direction: 'asc' | 'desc'][];
  limit?: number;
};

type Found = {
  /** Missing until the first answer. */
  documents?: PlatformQueryDocument[];
  /** Nothing, or nothing newer, can be read. Without a connection it comes back by itself. */
  isOutOfReach: boolean;
};

const nothing: Found = { documents: [], isOutOfReach: false };

/**
 * What a query finds, kept current while the screen is looked at. What was found under another
 * `name` is kept and shows at once when that name comes back.
 */
export function useLiveDocuments(name: string, query: LiveQuery): Found {
  const isFocused = useIsFocused();
  const [found, setFound] = useState<Record<string, Found>>({});
  const key = JSON.stringify(query);

  useEffect(() => {
    const { path, limit, ...constraints } = query;
    if (!isFocused || !path) return;
    const keep = (news: Found) =>
      setFound((known) => ({ ...known, [name]: { ...known[name], ...news } }));
    const description = { colRef: platformCollection(db, path), ...constraints };
    return platformOnSnapshotQuery(platformQuery({ ...description, limitConstraints: [limit] }), {
      next({ docs, metadata }) {
        // Without the server's word, what is missing may only be unknown here.
        const isUnknown = docs.length === 0 && metadata.fromCache;
        keep(isUnknown ? { isOutOfReach: true } : { documents: docs, isOutOfReach: false });
      },
      error(error) {
        console.error(`"${path}" can not be followed:`, error);
        keep({ isOutOfReach: true });
      },
    });
  }, [name, key, isFocused]);

  if (!query.path) return nothing;
  return found[name] ?? { isOutOfReach: false };
}
