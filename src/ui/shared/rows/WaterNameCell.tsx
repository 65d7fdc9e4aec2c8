/*
 * Draws a water as a pressable row: its picture, a badge if the model shows one, and the name with
 * the searched text made to stand out. highlightedText cuts the name into pieces and SentenceView
 * puts them back together as one text. The whole name is the accessibility label, so it is read
 * out in one go. A press reports the model's id to onPress.
 */
import { StyleSheet, View } from 'react-native';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { SentenceView } from './SentenceView';

const { constant } = ApplicationConstraints;

/** A fishing water in a list of names. All of the row leads to it. */
export class WaterNameCell extends ModelCell<WaterNameCell, WaterNameCell.Props> {
  private readonly style = ComponentsStyle.instance.waterNameCell();

  override render() {
    const { model, onPress } = this.props;
    const { backgroundColor, badgeImage, nameStyle, foundTextStyle } = this.style;
    const { id, name, searchedText } = model;
    // The row stays pressable without an id, but such a press ends here and onPress isn't called.
    // The image's style follows the spread picture, so the size set below holds whatever the
    // picture brings.
    return (
      <View style={{ backgroundColor }}>
        <TouchableView
          accessibilityLabel={name}
          onPress={() => id && onPress(id)}
          style={styles.row}
        >
          <LoadingImageView {...model.image} style={styles.image} />
          {model.showBadge && (
            <PictureView source={badgeImage} resizeMode="contain" style={styles.badge} />
          )}
          <SentenceView
            texts={AttributedText.highlightedText(name, nameStyle, searchedText, foundTextStyle)}
            style={styles.name}
          />
        </TouchableView>
      </View>
    );
  }
}

/**
 * The name takes up the width that is left; without a badge it moves up to the picture.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  image: { width: constant.x50, height: constant.x50 },
  badge: { width: constant.x16, height: constant.x16 },
  name: { flex: 1 },
});

export namespace WaterNameCell {
  export interface Props {
    model: Model;
    onPress(id: string): void;
  }

  export class Model extends CellModel<WaterNameCell> {
    /** Told with the tap. */
    readonly id?: string;
    readonly name?: string;
    /** Where waters are searched for: it stands out in the name. */
    readonly searchedText?: string;
    /** Somebody answers for what its page says. */
    readonly showBadge: boolean = false;

    /**
     * The picture is the one thing a model can't be made without; the other fields are optional or
     * have a default.
     */
    constructor(readonly image: LoadingImageView.Picture) {
      super();
    }
  }
}
