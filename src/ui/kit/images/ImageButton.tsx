import {
  ActivityIndicator,
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableView } from '../base/TouchableView';
import type { PictureResizeMode } from './CompoundImage';
import { PictureView } from './PictureView';

interface Props {
  image: ImageRequireSource;
  resizeMode?: PictureResizeMode;
  isLoading?: boolean;
  activityIndicatorColor?: string;
  accessibilityLabel: string;
  'aria-selected'?: boolean;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  /** Lets it react further around the picture. */
  touchStyle?: StyleProp<ViewStyle>;
}

/** A picture that can be pressed. While busy it shows a spinner instead. */
export function ImageButton(props: Props) {
  const { image, resizeMode = 'contain', isLoading = false, onPress, style, touchStyle } = props;
  return (
    <View style={style}>
      <TouchableView
        accessibilityLabel={props.accessibilityLabel}
        aria-selected={props['aria-selected']}
        onPress={() => {
          if (!isLoading) onPress?.();
        }}
        style={[styles.content, touchStyle]}
      >
        {isLoading ? (
          <ActivityIndicator color={props.activityIndicatorColor} style={StyleSheet.absoluteFill} />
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
