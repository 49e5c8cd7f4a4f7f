// A picture is imported as "@/assets/pictures/AREA/THING.png": browsers get the outlines beside it, phones the pixels.
declare module '*.png' {
  import type { ImageSourcePropType } from 'react-native';

  const picture: ImageSourcePropType;
  export default picture;
}
