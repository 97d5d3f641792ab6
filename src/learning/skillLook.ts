import type { useText } from '@/i18n/useText';
import { getSkillIconNameById, getSkillIconPackById } from './curriculum';

/** What a skill's card says and shows. */
export const skillLook = (id: string, t: ReturnType<typeof useText>) => ({
  description: t('skills.', `${id}.description`),
  iconName: getSkillIconNameById(id),
  iconPack: getSkillIconPackById(id),
});
