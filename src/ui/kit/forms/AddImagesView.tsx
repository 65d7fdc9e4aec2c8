import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { FallbackImage } from '../images/FallbackImage';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';
import { AddImageView } from './AddImageView';

const { constant } = ApplicationConstraints;
const style = ComponentsStyle.instance.addImagesView();

interface Photo {
  id: string;
  image: FallbackImage;
}

interface Props {
  photos: Photo[];
  /** How many there may be. */
  count: number;
  onPressSlot(index: number): void;
  onPressDelete(index: number): void;
}

/** The photos of a form, side by side, and what kinds of photos there may be. */
export function AddImagesView({ photos, count, onPressSlot, onPressDelete }: Props) {
  return (
    <View style={[styles.content, { backgroundColor: style.backgroundColor }]}>
      <View style={styles.slots}>
        {Array.from({ length: count }, (_, index) => (
          <AddImageView
            // A photo that moves up takes its buttons along: a double tap removes only one.
            key={photos[index]?.id ?? index}
            number={index + 1}
            image={photos[index]?.image}
            onPress={() => onPressSlot(index)}
            onPressDelete={() => onPressDelete(index)}
          />
        ))}
      </View>
      <TextView style={style.disclaimerTextStyle}>
        {ApplicationLocalization.instance.supportedImageFormatsText}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: constant.x4, paddingHorizontal: constant.x16 },
  slots: { flexDirection: 'row', gap: constant.x8 },
});
