import { LanguagePickers } from '../../i18n/gallery/LanguagePickers';
import { Gallery } from '../../ui/gallery/Gallery';

const moreSections = { Languages: LanguagePickers };

export function GalleryScreen() {
  return <Gallery moreSections={moreSections} />;
}
