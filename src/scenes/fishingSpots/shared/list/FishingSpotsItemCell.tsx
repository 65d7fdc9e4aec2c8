/*
 * Draws one row of a fishing spot list: a touchable part with picture and name, and the more
 * button beside it. The model carries the spot's id and the row hands it to the callbacks, so a
 * list can pass the same two functions to all its rows. Without an id, neither part does anything
 * when tapped.
 */
import { StyleSheet, View } from 'react-native';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { MoreButton } from '@/ui/shared/parts/MoreButton';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;

/** A fishing spot in a list: its picture and name lead to it. */
export class FishingSpotsItemCell extends ModelCell<
  FishingSpotsItemCell,
  FishingSpotsItemCell.Props
> {
  override render() {
    const { model, onPress, onPressMore } = this.props;
    const { id, name, isMoreLoading } = model;
    // While something is being done with the spot, the more button gets no handler, so its menu
    // can't be opened a second time. Picture and name still lead to the spot.
    return (
      <View style={styles.row}>
        <TouchableView
          accessibilityLabel={name}
          onPress={() => id && onPress(id)}
          style={styles.spot}
        >
          <LoadingImageView {...model.image} style={styles.image} />
          <TextView style={[styles.name, nameStyle]}>{name}</TextView>
        </TouchableView>
        <MoreButton
          name={name}
          image={images.moreIcon}
          isLoading={isMoreLoading}
          activityIndicatorColor={colors.primaryDarker}
          onPress={id && !isMoreLoading ? () => onPressMore(id) : undefined}
        />
      </View>
    );
  }
}

/**
 * These constants may stand below the class that uses them, because `render` runs only after the
 * whole module has been evaluated.
 */
const nameStyle = textStyle(colors.primaryDarker, fonts.semiBold, 15);
const separator = ComponentsStyle.instance.separatorCell();

/**
 * The padding at the start belongs to the touchable part and not to the row, so a tap at the very
 * edge counts too. `flex: 1` gives that part all the width the more button leaves.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingEnd: constant.x16,
    backgroundColor: colors.white,
    borderBottomWidth: separator.height,
    borderBottomColor: separator.color,
  },
  spot: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingStart: constant.x16,
    paddingVertical: constant.x12,
  },
  image: { width: constant.x50, height: constant.x50 },
  // Browsers break a very long word only so.
  name: { flex: 1, minWidth: 0 },
});

/**
 * Merges with the class of the same name, so its types are reached as `FishingSpotsItemCell.Props`
 * and `FishingSpotsItemCell.Model`. TypeScript wants such a namespace after the class, not before
 * it.
 */
export namespace FishingSpotsItemCell {
  export interface Props {
    model: Model;
    onPress(id: string): void;
    onPressMore(id: string): void;
  }

  export class Model extends CellModel<FishingSpotsItemCell> {
    /** Told with every tap. */
    readonly id?: string;
    readonly name?: string;
    /** Something is being done with the spot: a spinner stands in for the dots. */
    readonly isMoreLoading: boolean = false;

    /**
     * The picture is the one thing a cell must be given; id and name may be missing.
     */
    constructor(readonly image: LoadingImageView.Picture) {
      super();
    }
  }
}
