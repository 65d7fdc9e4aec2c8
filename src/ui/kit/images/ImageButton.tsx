import {
  ActivityIndicator,
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { SpokenProps } from '../base/SpokenProps';
import { TouchableView } from '../base/TouchableView';
import type { PictureResizeMode } from './CompoundImage';
import { PictureView } from './PictureView';

interface Props extends SpokenProps {
  image: ImageRequireSource;
  resizeMode?: PictureResizeMode;
  isLoading?: boolean;
  activityIndicatorColor?: string;
  accessibilityLabel: string;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  /** Lets it react further around the picture. */
  touchStyle?: StyleProp<ViewStyle>;
}

/** A picture that can be pressed. While busy it shows a spinner instead. */
export function ImageButton({
  image,
  resizeMode = 'contain',
  isLoading = false,
  activityIndicatorColor,
  onPress,
  style,
  touchStyle,
  ...spoken
}: Props) {
  return (
    <View style={style}>
      <TouchableView
        {...spoken}
        aria-busy={isLoading}
        onPress={() => {
          if (!isLoading) onPress?.();
        }}
        style={[styles.content, touchStyle]}
      >
        {isLoading ? (
          <ActivityIndicator color={activityIndicatorColor} style={StyleSheet.absoluteFill} />
        ) : (
          <PictureView source={image} resizeMode={resizeMode} style={styles.image} />
        )}
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center' },
  image: { width: '100%', height: '100%' },
});
