import * as v from 'valibot';
import type { Mail, MailKind, Outbox } from '../stores/outbox.ts';
import { AnyText, check, listOf, Name, objectOf } from '../wire/check.ts';
import { ServiceError } from '../wire/http.ts';
import type { Account, Accounts, Identity } from './accounts.ts';
import { checkPassword, hashPassword, type OutsideIdentity, readTestIdToken } from './tokens.ts';

/** The fields that the client sends; which ones depends on the call. */
const AuthRequest = objectOf({
  idToken: v.optional(AnyText),
  email: v.optional(Name),
  password: v.optional(AnyText),
  displayName: v.nullish(Name),
  photoUrl: v.nullish(Name),
  postBody: v.optional(AnyText),
  autoCreate: v.optional(v.boolean()),
  requestType: v.optional(
    v.picklist(['VERIFY_EMAIL', 'EMAIL_SIGNIN', 'PASSWORD_RESET', 'VERIFY_AND_CHANGE_EMAIL']),
  ),
  newEmail: v.optional(Name),
  iOSBundleId: v.optional(Name),
  androidPackageName: v.optional(Name),
  linkDomain: v.optional(Name),
  identifier: v.optional(Name),
  oobCode: v.optional(Name),
  newPassword: v.optional(AnyText),
  deleteProvider: v.optional(listOf(Name, 10)),
});
type AuthRequest = v.InferOutput<typeof AuthRequest>;

/** The project's settings that can be changed here, as Google's emulator takes them. */
export const ProjectConfig = objectOf({
  emailPrivacyConfig: objectOf({ enableImprovedEmailPrivacy: v.boolean() }),
});

const MIN_PASSWORD = 6;
const RECENT_SECONDS = 5 * 60;

/** Ends a call with a message that the client turns into its own error code. */
function fail(message: string): never {
  throw new ServiceError('INVALID_ARGUMENT', message);
}

/**
 * The sign-in service: one method per call of the client, named as in its address. Whatever takes time
 * (passwords) comes first in a method, so that two requests can't act on the same old state.
 */
export class AuthCalls {
  /**
   * E-mail enumeration protection, which new projects have: no answer tells whether an address is
   * known, and a new address counts only once its owner has followed the link in a mail.
   */
  hidesAddresses = false;

  private readonly calls: Record<string, (body: AuthRequest) => object | Promise<object>> = {
    signUp: (body) => this.signUp(body),
    signInWithPassword: (body) => this.signInWithPassword(body),
    signInWithIdp: (body) => this.signInWithIdp(body),
    lookup: (body) => ({ users: [this.describe(this.userOf(body))] }),
    update: (body) => (body.oobCode === undefined ? this.update(body) : this.verifyEmail(body)),
    createAuthUri: (body) => this.signInMethods(body),
    sendOobCode: (body) => this.sendCode(body),
    resetPassword: (body) => this.resetPassword(body),
    delete: (body) => this.remove(body),
  };

  constructor(
    private readonly accounts: Accounts,
    private readonly outbox: Outbox,
  ) {}

  async call(method: string, body: unknown): Promise<object> {
    const call = Object.hasOwn(this.calls, method) ? this.calls[method] : undefined;
    return (call ?? fail('OPERATION_NOT_ALLOWED'))(check(AuthRequest, body));
  }

  /** Exchanges a refresh token for a new ID token. */
  token(refreshToken: string): object {
    const fresh = this.accounts.refresh(refreshToken) ?? fail('TOKEN_EXPIRED');
    return {
      access_token: fresh.idToken,
      id_token: fresh.idToken,
      refresh_token: refreshToken,
      expires_in: fresh.expiresIn,
      user_id: fresh.uid,
      token_type: 'Bearer',
    };
  }

  /** A new account, anonymous or with a password; with an ID token that account gets the password. */
  private async signUp(body: AuthRequest): Promise<object> {
    if (body.email === undefined && body.idToken === undefined) {
      return this.signedIn(this.accounts.create({}), 'anonymous', true);
    }
    const password = await newPassword(body.password);
    const present = body.idToken === undefined ? null : this.userOf(body);
    if (present?.password) fail('OPERATION_NOT_ALLOWED'); // changing it needs a recent sign-in
    const email = this.freeEmail(body.email ?? '', present);
    if (!present) return this.signedIn(this.accounts.create({ email, password }), 'password', true);
    const verified = present.email === email ? present.verified : 0;
    const linked = this.accounts.save({ ...present, email, password, verified });
    return this.signedIn(linked, 'password', false);
  }

  private async signInWithPassword(body: AuthRequest): Promise<object> {
    const known = this.accounts.byEmail(body.email ?? '')?.password;
    const isRight = known ? await checkPassword(body.password ?? '', known) : false;
    const account = this.accounts.byEmail(body.email ?? '');
    if (!account || !isRight || account.password !== known) {
      if (this.hidesAddresses) return fail('INVALID_LOGIN_CREDENTIALS');
      return fail(account ? 'INVALID_PASSWORD' : 'EMAIL_NOT_FOUND');
    }
    return this.signedIn(this.touch(account), 'password', false);
  }

  /** By an outside service: sign-in, linking (with an ID token), re-authentication (no autoCreate). */
  private signInWithIdp(body: AuthRequest): object {
    const post = new URLSearchParams(body.postBody);
    const provider = check(Name, post.get('providerId') ?? '');
    const token = post.get('id_token') ?? '';
    const outside =
      readTestIdToken(token, post.get('nonce')) ??
      fail('INVALID_IDP_RESPONSE : Only test tokens of the local services are accepted.');
    const identity: Identity = {
      provider,
      subject: outside.sub,
      uid: '',
      email: outside.email?.toLowerCase() ?? null,
      name: outside.name ?? null,
    };
    const known = this.accounts.identity(provider, outside.sub);
    const verified = identity.email && outside.email_verified ? 1 : 0;

    let account: Account;
    let isNewUser = false;
    if (body.idToken !== undefined) {
      account = this.linkOutside(this.userOf(body), { identity, known, verified });
    } else if (known) {
      account = this.touch(this.accounts.byId(known.uid) ?? fail('USER_NOT_FOUND'));
    } else if (body.autoCreate === false) {
      return fail('EMAIL_NOT_FOUND'); // the client reports it as "user mismatch"
    } else {
      const owner = identity.email ? this.accounts.byEmail(identity.email) : undefined;
      if (owner && !verified) {
        return { needConfirmation: true, email: identity.email, providerId: provider };
      }
      isNewUser = !owner;
      account = owner
        ? this.takeOver(owner)
        : this.accounts.create({ name: identity.name, email: identity.email, verified });
    }
    if (!known) this.accounts.link({ ...identity, uid: account.uid });
    return {
      ...this.signedIn(account, provider, isNewUser),
      ...describeOutside(provider, outside, token),
    };
  }

  private linkOutside(
    present: Account,
    outside: { identity: Identity; known: Identity | undefined; verified: number },
  ): Account {
    const { identity, known, verified } = outside;
    if (known && known.uid !== present.uid) fail('FEDERATED_USER_ID_ALREADY_LINKED');
    if (identity.email) this.freeEmail(identity.email, present);
    const name = present.name ?? identity.name;
    const email = present.email ? {} : { email: identity.email, verified };
    return this.accounts.save({ ...present, name, ...email });
  }

  /** Whoever registered the address without proving it loses their way in, else two people share it. */
  private takeOver(owner: Account): Account {
    if (owner.verified) return this.touch(owner);
    this.accounts.closeSessions(owner.uid);
    return this.touch({ ...owner, verified: 1, password: null });
  }

  /** Changes the profile, the e-mail, the password or the linked methods. */
  private async update(body: AuthRequest): Promise<object> {
    const isSensitive = body.email !== undefined || body.password !== undefined;
    const password = body.password === undefined ? undefined : await newPassword(body.password);
    const account = this.userOf(body, isSensitive);
    if (body.email !== undefined && this.hidesAddresses) {
      fail('OPERATION_NOT_ALLOWED : Please verify the new email before changing email.');
    }
    const email = body.email === undefined ? account.email : this.freeEmail(body.email, account);
    for (const provider of body.deleteProvider ?? []) this.accounts.unlink(account.uid, provider);
    const dropsPassword = body.deleteProvider?.includes('password');
    const changed = this.accounts.save({
      ...account,
      email,
      verified: email === account.email ? account.verified : 0,
      password: dropsPassword ? null : (password ?? account.password),
      name: body.displayName === undefined ? account.name : body.displayName || null,
      photo: body.photoUrl === undefined ? account.photo : body.photoUrl || null,
    });
    if (!isSensitive) return this.describe(changed);
    const { provider } = this.session(body);
    this.accounts.closeSessions(account.uid);
    return { ...this.describe(changed), ...this.accounts.openSession(changed, provider) };
  }

  private verifyEmail(body: AuthRequest): object {
    const mail = this.outbox.find(body.oobCode ?? '');
    if (mail?.kind === 'VERIFY_AND_CHANGE_EMAIL') return this.changeEmail(mail);
    const account = this.accounts.save({ ...this.useCode(body, 'VERIFY_EMAIL'), verified: 1 });
    return { localId: account.uid, email: account.email, emailVerified: true };
  }

  /** Whoever is signed in has to do so anew, with the new address. */
  private changeEmail(mail: Mail): object {
    const account = this.accounts.byId(mail.uid) ?? fail('INVALID_OOB_CODE');
    const email = this.freeEmail(mail.email, account);
    this.outbox.use(mail);
    this.accounts.save({ ...account, email, verified: 1 });
    this.accounts.closeSessions(account.uid);
    return { localId: account.uid, email, newEmail: email, emailVerified: true };
  }

  private signInMethods(body: AuthRequest): object {
    if (this.hidesAddresses) return {};
    const account = this.accounts.byEmail(body.identifier ?? '');
    const methods = account ? this.providers(account).map((provider) => provider.providerId) : [];
    return { registered: !!account, signinMethods: methods };
  }

  /** The sign-in link that the app falls back on only has to prove the address. */
  private sendCode(body: AuthRequest): object {
    if (!body.requestType) fail('OPERATION_NOT_ALLOWED');
    // As in a project that has no domain for links into apps.
    const namesApp = body.iOSBundleId !== undefined || body.androidPackageName !== undefined;
    if (namesApp && !body.linkDomain) fail('DYNAMIC_LINK_NOT_ACTIVATED');
    if (body.requestType === 'VERIFY_AND_CHANGE_EMAIL') {
      const present = this.userOf(body, true);
      const email = this.freeEmail(body.newEmail ?? '', present);
      this.outbox.send({ ...present, email }, 'VERIFY_AND_CHANGE_EMAIL');
      return { email: present.email };
    }
    const kind = body.requestType === 'PASSWORD_RESET' ? 'PASSWORD_RESET' : 'VERIFY_EMAIL';
    const isOwn = body.requestType === 'VERIFY_EMAIL';
    const account = isOwn ? this.userOf(body) : this.accounts.byEmail(body.email ?? '');
    if (!account?.email) return this.hidesAddresses ? {} : fail('EMAIL_NOT_FOUND');
    this.outbox.send(account, kind);
    return { email: account.email };
  }

  /** Without a new password it only tells whom the code is for. */
  private async resetPassword(body: AuthRequest): Promise<object> {
    const found = this.outbox.find(body.oobCode ?? '') ?? fail('INVALID_OOB_CODE');
    if (body.newPassword !== undefined) {
      const password = await newPassword(body.newPassword);
      const account = this.useCode(body, 'PASSWORD_RESET');
      this.accounts.save({ ...account, password, verified: 1 });
      this.accounts.closeSessions(account.uid);
    }
    return { email: found.email, requestType: found.kind };
  }

  private remove(body: AuthRequest): object {
    this.accounts.remove(this.userOf(body, true).uid);
    return {};
  }

  private session(body: AuthRequest): { uid: string; provider: string; authTime: number } {
    const { idToken = '' } = body;
    if (this.accounts.isWithdrawn(idToken)) fail('TOKEN_EXPIRED'); // the client signs out then
    const claims = this.accounts.verify(idToken) ?? fail('INVALID_ID_TOKEN');
    const provider = claims.firebase.sign_in_provider;
    return { uid: claims.sub, provider, authTime: claims.auth_time };
  }

  /** The account of the request's ID token. Sensitive changes need a sign-in of the last minutes. */
  private userOf(body: AuthRequest, sensitive = false): Account {
    const { uid, authTime } = this.session(body);
    if (sensitive && Date.now() / 1000 - authTime > RECENT_SECONDS) {
      fail('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
    }
    return this.accounts.byId(uid) ?? fail('USER_NOT_FOUND');
  }

  /** The address in its stored form, if it is one and no other account has it. */
  private freeEmail(email: string, owner: Account | null): string {
    if (!/^[^\s@]+@[^\s@]+$/.test(email)) fail('INVALID_EMAIL');
    const other = this.accounts.byEmail(email);
    if (other && other.uid !== owner?.uid) fail('EMAIL_EXISTS : Another account has this address.');
    return email.toLowerCase();
  }

  private useCode(body: AuthRequest, kind: MailKind): Account {
    const mail = this.outbox.find(body.oobCode ?? '');
    const account = mail?.kind === kind ? this.accounts.byId(mail.uid) : undefined;
    if (!mail || !account || account.email !== mail.email) return fail('INVALID_OOB_CODE');
    this.outbox.use(mail);
    return account;
  }

  private touch(account: Account): Account {
    return this.accounts.save({ ...account, lastLogin: Date.now() });
  }

  private signedIn(account: Account, provider: string, isNewUser: boolean): object {
    return {
      localId: account.uid,
      email: account.email ?? undefined,
      displayName: account.name ?? undefined,
      isNewUser,
      ...this.accounts.openSession(account, provider),
    };
  }

  private providers(account: Account): { providerId: string }[] {
    const list = this.accounts.identities(account.uid).map((identity) => ({
      providerId: identity.provider,
      rawId: identity.subject,
      email: identity.email ?? undefined,
      displayName: identity.name ?? undefined,
    }));
    const { email, name, password } = account;
    if (!password || !email) return list;
    const own = { providerId: 'password', rawId: email, email, displayName: name ?? undefined };
    return [own, ...list];
  }

  private describe(account: Account): object {
    return {
      localId: account.uid,
      email: account.email ?? undefined,
      emailVerified: !!account.verified,
      displayName: account.name ?? undefined,
      photoUrl: account.photo ?? undefined,
      providerUserInfo: this.providers(account),
      createdAt: String(account.created),
      lastLoginAt: String(account.lastLogin),
    };
  }
}

const describeOutside = (provider: string, outside: OutsideIdentity, token: string): object => ({
  providerId: provider,
  federatedId: outside.sub,
  oauthIdToken: token,
  rawUserInfo: JSON.stringify(outside),
});

async function newPassword(password = ''): Promise<string> {
  if (password.length < MIN_PASSWORD) {
    fail('WEAK_PASSWORD : Password should be at least 6 characters');
  }
  return hashPassword(password);
}
