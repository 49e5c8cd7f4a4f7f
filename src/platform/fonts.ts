import * as Font from 'expo-font';
import regular from '@/assets/fonts/figtree-400.ttf';
import medium from '@/assets/fonts/figtree-500.ttf';
import bold from '@/assets/fonts/figtree-700.ttf';
import displayRegular from '@/assets/fonts/outfit-400.ttf';
import displayBold from '@/assets/fonts/outfit-700.ttf';
import displayBlack from '@/assets/fonts/outfit-900.ttf';
import icons from '@/assets/icons/icons.ttf';
import { isAndroid } from './os';
import { crashReporter } from './crashReporter';

const face = (path: number, weight: number) => ({ path, weight });
const oneFace = (fontFamily: string, path: number) => ({ fontFamily, fontDefinitions: [face(path, 400)] });

/** Android needs a family name per weight; iOS selects by `fontWeight`. */
const families = isAndroid
  ? [
      oneFace('Effra-Regular', regular),
      oneFace('EffraMedium-Regular', medium),
      oneFace('Effra-Bold', bold),
      oneFace('Bicyclette-Regular', displayRegular),
      oneFace('Bicyclette-Bold', displayBold),
      oneFace('Bicyclette-Black', displayBlack),
    ]
  : [
      { fontFamily: 'Effra', fontDefinitions: [face(regular, 400), face(medium, 500), face(bold, 700)] },
      {
        fontFamily: 'Bicyclette',
        fontDefinitions: [face(displayRegular, 400), face(displayBold, 700), face(displayBlack, 900)],
      },
    ];

/** Loads the fonts behind the splash screen. On failure the system font is used. */
export const loadFonts = () => Font.loadAsync([...families, oneFace('icons', icons)]).catch(crashReporter.recordError);
