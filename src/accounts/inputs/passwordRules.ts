const hasDigit = (password: string) => /[0-9]/.test(password);
const hasLetter = (password: string) => /[a-zA-Z]/.test(password);

/** Each `label` is a key under "components.AccountDataInput.PasswordForEmail.requirements.". */
export const passwordRequirements = [
  { label: 'minLength', isMet: (password: string) => password.length > 5 },
  { label: 'number', isMet: hasDigit },
  { label: 'letter', isMet: hasLetter },
] as const;

type PasswordError = 'noMatch' | 'invalid';

/** What is wrong with a password, or with the repetition of the one in `mustEqual`. */
export function checkPasswordError(
  password: string,
  mustEqual?: string,
): PasswordError | undefined {
  if (mustEqual) return password === '' || password === mustEqual ? undefined : 'noMatch';
  return hasDigit(password) && hasLetter(password) ? undefined : 'invalid';
}

/** From 10 to 100. */
export function getStrength(password: string): number {
  const misses = passwordRequirements.filter(({ isMet }) => !isMet(password)).length;
  return Math.max(100 - (100 / 3) * misses, 10);
}
