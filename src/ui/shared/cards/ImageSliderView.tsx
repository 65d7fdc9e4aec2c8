import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PhotoPager } from './PhotoPager';

interface Props {
  model: PhotoPager.Model;
  onPressImage(index: number): void;
  style?: StyleProp<ViewStyle>;
}

/** A strip of photos to swipe through. */
export function ImageSliderView({ model, onPressImage, style }: Props) {
  return (
    <PhotoPager
      model={model}
      bounces
      renderPage={(photo, index) => (
        <TouchableView
          accessibilityRole="image"
          accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
          aria-valuetext={model.images.length > 1 ? String(index + 1) : undefined}
          activeOpacity={0.9}
          onPress={() => onPressImage(index)}
          style={styles.page}
        >
          {photo}
        </TouchableView>
      )}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
