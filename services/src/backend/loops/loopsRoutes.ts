import {
  checkIfDifferentHash,
  getLoopsBasicProperties,
  getUserAccountServicesLoopsType,
} from '@/accounts/tracking/profile.ts';
import { adPlatforms } from '@/core/config/constants.ts';
import type { AuthUser, UserAccount } from '@/core/records/account.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, route } from '../route.ts';

const service = adPlatforms.LOOPS;

/** The mailing service for newsletters: here its events and contacts only join the other reports. */
export const loopsRoutes: Routes = {
  'POST /v3/loops/loops/event': route('loopsEvent', ({ caller, body, reports }) => {
    const { eventName, ...properties } = body.event;
    reports.add({ service, call: 'track', uid: caller.uid, name: eventName, properties });
    return { success: true };
  }),

  'POST /v3/loops/loops/update': route('loopsContact', updateContact),

  'GET /v3/loops/loops/subscription': route('nothing', ({ caller, records }) => {
    const account = records.get<UserAccount>(`userAccount/${caller.uid}`);
    return { subscribed: account?.loops?.subscribedToNewsletter ?? true };
  }),
};

/** The app sends a changed contact unless the record holds the hash of what it would send. */
function updateContact({ caller, body, records, reports }: RouteContext<'loopsContact'>): object {
  const { uid, email = null } = caller;
  // The app's own functions take whole records, and read only what the schema has let through.
  const user = { ...body.user, uid, email } as AuthUser;
  const account = body.userAccount as UserAccount;
  const contact = {
    ...getLoopsBasicProperties(user, account),
    ...getUserAccountServicesLoopsType(account, user),
  };
  const { hash } = checkIfDifferentHash(service, contact, account);
  const path = `userAccount/${caller.uid}`;
  if (!records.get(path)) {
    throw new ServiceError('NOT_FOUND', 'This learner has no account record.', 404);
  }
  records.write({ update: path, data: { [`peopleSetServicesHash.${service}`]: hash } });
  reports.add({ service, call: 'setProfile', uid: caller.uid, properties: contact });
  return { success: true };
}
