/*
 * Draws one species as a row with its picture on the left and its name beside it. The picture
 * comes as a FallbackImage in the model and is shown by a loading image view, with an activity
 * indicator in the colour of the style.
 */
import { StyleSheet, View } from 'react-native';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FishingWaterSpeciesStyle } from './FishingWaterSpeciesStyle';

const { constant } = ApplicationConstraints;
/**
 * Read once when the module loads and shared by all cells of this kind.
 */
const style = FishingWaterSpeciesStyle.instance.cell;

/** A fish that lives in the water. */
export class FishingWaterSpeciesCell extends ModelCell<
  FishingWaterSpeciesCell,
  FishingWaterSpeciesCell.Props
> {
  override render() {
    const { image, name } = this.props.model;
    return (
      <View style={[styles.row, { backgroundColor: style.backgroundColor }]}>
        <LoadingImageView
          image={image}
          activityIndicatorColor={style.activityIndicatorColor}
          style={style.image}
        />
        <TextView style={[styles.name, style.textStyle]}>{name}</TextView>
      </View>
    );
  }
}

/**
 * The name takes the width that the picture leaves, so a long one wraps inside the row instead of
 * running past its edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  name: { flex: 1 },
});

export namespace FishingWaterSpeciesCell {
  export interface Props {
    model: Model;
  }

  // Both values are set at construction and stay as they are. The name may be undefined, and the
  // row then shows the picture without a text.
  export class Model extends CellModel<FishingWaterSpeciesCell> {
    constructor(
      readonly image: FallbackImage,
      readonly name: string | undefined,
    ) {
      super();
    }
  }
}
