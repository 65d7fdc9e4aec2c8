/** The app's own pictures are always at hand. */
export { Image as ReturningImage } from 'react-native';
