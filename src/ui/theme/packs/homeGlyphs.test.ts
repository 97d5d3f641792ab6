import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { homeGlyphs } from './homeGlyphs';

test("the home screen's glyphs stand where their pack has them", () => {
  expect(MaterialCommunityIcons.getRawGlyphMap()).toMatchObject(homeGlyphs.materialCommunity);
  expect(MaterialIcons.getRawGlyphMap()).toMatchObject(homeGlyphs.material);
});
