import { LanguagePickers } from '../../i18n/gallery/LanguagePickers';
import { SpeechSection } from '../../speech/gallery/SpeechSection';
import { Gallery } from '../../ui/gallery/Gallery';

const moreSections = { Languages: LanguagePickers, Speech: SpeechSection };

export function GalleryScreen() {
  return <Gallery moreSections={moreSections} />;
}
