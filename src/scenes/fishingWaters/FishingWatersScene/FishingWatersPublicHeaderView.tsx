import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersStyle } from './FishingWatersStyle';

const { constant } = ApplicationConstraints;
const style = FishingWatersStyle.instance.publicHeaderView;
const { backgroundColor, separatorColor } = FishingWatersStyle.instance.headerView;

/** In which county the public waters are, and in which order. */
export class FishingWatersPublicHeaderView extends ModelView<
  FishingWatersPublicHeaderView,
  FishingWatersPublicHeaderView.Props
> {
  override render() {
    const { model, onPressFilter, onPressSort } = this.props;
    if (!model.isVisible) return null;
    return (
      <View style={styles.strip}>
        <ImageTitleButton
          model={newButton(style.filterImage, model.filterTitle)}
          onPress={onPressFilter}
          style={styles.button}
        />
        <ImageTitleButton
          model={newButton(style.sortImage, model.sortTitle)}
          onPress={onPressSort}
          style={styles.button}
        />
      </View>
    );
  }
}

function newButton(image: ImageRequireSource, title: string): ImageTitleButton.Model {
  return fill(new ImageTitleButton.Model(), {
    ...style.button,
    image: new CompoundImage(image),
    title: new AttributedText(title, style.buttonTitleStyle, 1),
    contentMarginStart: constant.x8,
    contentMarginEnd: constant.x8,
  });
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    height: constant.x44,
    paddingHorizontal: constant.x16,
    backgroundColor,
    borderBottomWidth: constant.xHairline,
    borderColor: separatorColor,
  },
  // On narrow phones the longer title gets more room.
  button: { flexGrow: 1, flexShrink: 1, height: constant.x32 },
});

export namespace FishingWatersPublicHeaderView {
  export interface Props {
    model: Model;
    onPressFilter(): void;
    onPressSort(): void;
  }

  export class Model {
    readonly isVisible: boolean = false;
    readonly filterTitle = FishingWatersLocalization.instance.allFilterTitle;
    readonly sortTitle = FishingWatersLocalization.instance.closestSortTitle;
    viewInterface?: FishingWatersPublicHeaderView;
  }
}
