/** Vector shapes. Use only props that are also DOM attributes: browsers render plain elements (svg.web.ts). */
export { Circle, Path, Svg } from 'react-native-svg';
