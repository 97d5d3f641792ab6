import type { UserAccount } from '@/core/records/account.ts';
import { hashString } from '@/core/utils/text.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import type { RouteContext } from '../route.ts';

/** Each with a portrait of the same name among the tutors' pictures. */
const tutors = [
  { name: 'Milo', imageName: 'milo.png' },
  { name: 'Nori', imageName: 'nori.png' },
  { name: 'Ada', imageName: 'ada.png' },
];

/** Gives the learner a tutor; whoever has one keeps it. */
export function chooseTutor({ caller, records }: RouteContext): object {
  const path = `userAccount/${caller.uid}`;
  const account = records.get<UserAccount>(path);
  if (!account) throw new ServiceError('NOT_FOUND', 'This learner has no account record.', 404);
  const tutor = account.tutor ?? tutors[hashString(caller.uid) % tutors.length];
  records.write({ update: path, data: { tutor } });
  return { tutorDescription: tutor };
}
