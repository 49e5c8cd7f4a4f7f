import iconsUrl from '@/assets/icons/icons.woff2';

/**
 * public/index.html declares the text fonts. The icon font is a bundled asset instead, with a hash in its URL: a new
 * icon changes the code points, so a cached older font would show the wrong icons.
 */
export const loadFonts = async () => {
  // The browser fetches it when the first icon is shown. Until then an icon is better blank than a wrong character.
  document.fonts.add(new FontFace('icons', `url("${iconsUrl}")`, { display: 'block' }));
};
