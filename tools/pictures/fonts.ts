// npm run fonts: subsets both fonts to the characters needed for UK names and documents.
import fs from 'node:fs';
import subsetFont from 'subset-font';

/**
 * Both ends are included, hence the `+ 1`: 0x20 to 0x7e gives 95 characters.
 */
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i)).join('');
/**
 * A character missing here is cut from all the fonts, and text that uses it falls back to another
 * font.
 */
const letters = range(0x20, 0x7e) + range(0xa0, 0x17f) + 'ȘșȚț–—‘’“”•…€™−→';

/** Keep the copyright and licence in the file. */
const preserveNameIds = [0, 13, 14];

const faces = {
  'figtree-400': 'figtree/400Regular/Figtree_400Regular',
  'figtree-500': 'figtree/500Medium/Figtree_500Medium',
  'figtree-700': 'figtree/700Bold/Figtree_700Bold',
  'outfit-400': 'outfit/400Regular/Outfit_400Regular',
  'outfit-700': 'outfit/700Bold/Outfit_700Bold',
  'outfit-900': 'outfit/900Black/Outfit_900Black',
};

for (const [name, file] of Object.entries(faces)) {
  const whole = fs.readFileSync(`node_modules/@expo-google-fonts/${file}.ttf`);
  // Features not listed are dropped. `kern` adjusts the space between letter pairs, and `tnum`
  // gives digits equal widths, so that columns of numbers line up.
  const cut = (targetFormat: 'woff2' | 'truetype') =>
    subsetFont(whole, letters, { targetFormat, keepFeatures: ['kern', 'tnum'], preserveNameIds });
  // Both formats are cut from the same source with the same characters, so phones and browsers
  // cover the same text.
  const [forPhones, forBrowsers] = await Promise.all([cut('truetype'), cut('woff2')]);
  fs.writeFileSync(`src/assets/fonts/${name}.ttf`, forPhones);
  fs.writeFileSync(`public/fonts/${name}.woff2`, forBrowsers);
  console.info(name, forPhones.length, forBrowsers.length);
}
