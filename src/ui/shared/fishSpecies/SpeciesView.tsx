import { StyleSheet, View } from 'react-native';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const { imageWidth, imageHeight, titleStyle, ...tile } = ComponentsStyle.instance.speciesView();

/** A fish with its name, on a small tile. */
export function SpeciesView({ image, name }: SpeciesView.Props) {
  return (
    <View style={styles.tile}>
      <LoadingImageView
        image={image}
        activityIndicatorColor={ApplicationStyle.colors.primaryDarker}
        style={styles.image}
      />
      <TextView numberOfLines={1} style={titleStyle}>
        {name}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { ...tile, alignItems: 'center', paddingHorizontal: constant.x4 },
  image: { width: imageWidth, height: imageHeight },
});

export namespace SpeciesView {
  export interface Props {
    image: FallbackImage;
    name: string | undefined;
  }
}
