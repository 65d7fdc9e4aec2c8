import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { TouchableView } from '../base/TouchableView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';

const { constant } = ApplicationConstraints;

interface Props {
  isShown?: boolean;
  image?: ImageRequireSource;
  imageTintColor?: string;
  accessibilityLabel: string;
  onPress(): void;
}

/** At an end of a bar. Hidden it keeps its room, as far as the title doesn't need it. */
export function BarButton({ isShown = true, image, imageTintColor, ...button }: Props) {
  if (!isShown) return <View style={styles.room} />;
  return (
    <TouchableView {...button} style={styles.button}>
      <PictureView source={image} resizeMode="contain" tintColor={imageTintColor} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  // What is left beside the title, which grows only after it.
  room: { flexGrow: 1000, maxWidth: constant.x64 },
  button: {
    width: constant.x64,
    height: constant.x40,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
