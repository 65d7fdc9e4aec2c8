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

/** At an end of a bar. Hidden it keeps its room, so that the title stays in the middle. */
export function BarButton({ isShown = true, image, imageTintColor, ...button }: Props) {
  if (!isShown) return <View style={styles.button} />;
  return (
    <TouchableView {...button} style={styles.button}>
      <PictureView source={image} resizeMode="contain" tintColor={imageTintColor} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  button: {
    width: constant.x64,
    height: constant.x40,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
