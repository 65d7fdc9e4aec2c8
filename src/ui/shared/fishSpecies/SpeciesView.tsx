import { StyleSheet, View } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** A fish with its name, on a small tile. */
export class SpeciesView extends ModelView<SpeciesView, SpeciesView.Props> {
  private readonly style = ComponentsStyle.instance.speciesView();

  override render() {
    const { image, title } = this.props.model;
    const { imageWidth, imageHeight, titleStyle, ...tile } = this.style;
    const picture = new LoadingImageView.Model(image, false);
    picture.activityIndicatorColor = ApplicationStyle.colors.primaryDarker;
    return (
      <View style={[styles.tile, tile]}>
        <LoadingImageView model={picture} style={{ width: imageWidth, height: imageHeight }} />
        <TextView numberOfLines={1} style={titleStyle}>
          {title}
        </TextView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingHorizontal: constant.x4 },
});

export namespace SpeciesView {
  export interface Props {
    model: Model;
  }

  export class Model {
    viewInterface?: SpeciesView;

    constructor(
      public image: FallbackImage,
      public title: string | undefined,
    ) {}
  }
}
