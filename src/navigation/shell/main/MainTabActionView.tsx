import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { PictureView } from '@/ui/kit/images/PictureView';
import { TextView } from '@/ui/kit/text/TextView';
import { MainStyle } from './MainStyle';

const style = MainStyle.instance.tabActionView;

interface Props {
  image: ImageRequireSource;
  title: string;
  isSelected: boolean;
  /** Something new waits there. */
  showDot: boolean;
}

export function MainTabActionView({ image, title, isSelected, showDot }: Props) {
  return (
    <>
      <View style={styles.image}>
        <PictureView
          source={image}
          resizeMode="contain"
          tintColor={isSelected ? style.selectedImageTintColor : style.imageTintColor}
          style={styles.image}
        />
        {showDot && <View style={styles.dot} />}
      </View>
      <TextView numberOfLines={1} style={isSelected ? style.selectedTitleStyle : style.titleStyle}>
        {title}
      </TextView>
    </>
  );
}

const styles = StyleSheet.create({
  image: { width: style.imageSize, height: style.imageSize },
  dot: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: style.dotSize,
    height: style.dotSize,
    borderRadius: style.dotSize / 2,
    backgroundColor: style.dotColor,
  },
});
