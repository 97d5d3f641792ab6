import { LanguagePickers } from '../../i18n/gallery/LanguagePickers';
import { SkillCards } from '../../learning/gallery/SkillCards';
import { SpeechSection } from '../../speech/gallery/SpeechSection';
import { Gallery } from '../../ui/gallery/Gallery';

const moreSections = { Languages: LanguagePickers, Learning: SkillCards, Speech: SpeechSection };

export function GalleryScreen() {
  return <Gallery moreSections={moreSections} />;
}
