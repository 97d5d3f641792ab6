import type { TextLookup } from '@/i18n/text';

/** From 9 to 21 and from 0 to 8; nobody is reminded right before midnight. */
const offeredHours = Array.from({ length: 22 }, (_, index) => (index + 9) % 22);

export const DEFAULT_HOUR = 18;

/** The hours to choose from, with the stored one, whatever it is. */
export function getReminderHours(storedHour = DEFAULT_HOUR): number[] {
  if (offeredHours.includes(storedHour)) return offeredHours;
  return [...offeredHours.slice(0, 13), storedHour, ...offeredHours.slice(13)];
}

/** Americans tell morning from evening, everybody else counts to 24. */
export function formatHour(t: TextLookup, hour: number, knownLanguage: string): string {
  const texts = 'components.SettingsTabs.NotificationTab.timeFormat.';
  if (knownLanguage !== 'enUS') return t(texts, 'military', { h: hour });
  return t(texts, hour < 12 ? 'am' : 'pm', { h: hour % 12 || 12 });
}
