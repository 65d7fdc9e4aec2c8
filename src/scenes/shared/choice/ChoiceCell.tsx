import { type ImageRequireSource, View } from 'react-native';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { ChoiceStyle } from './ChoiceStyle';

const { layout, ...style } = ChoiceStyle.instance;

/** Something to choose, with a mark once it is chosen. */
export class ChoiceCell extends ModelCell<ChoiceCell, ChoiceCell.Props> {
  private renderTexts() {
    const { title, subtitle, searchedText, isSelected } = this.props.model;
    const { highlightedText } = AttributedText;
    const titleStyle = isSelected ? style.selectedTitleStyle : style.titleStyle;
    return (
      <View style={layout.texts}>
        <SentenceView
          texts={highlightedText(title, titleStyle, searchedText, style.foundTitleStyle)}
        />
        {subtitle !== undefined && subtitle !== '' && (
          <SentenceView
            texts={highlightedText(
              subtitle,
              style.subtitleStyle,
              searchedText,
              style.foundSubtitleStyle,
            )}
          />
        )}
      </View>
    );
  }

  override render() {
    const { model, role = 'radio', onPress } = this.props;
    const { image, imageSize, badgeImage, isSelected } = model;
    return (
      <TouchableView
        accessibilityRole={role}
        aria-checked={isSelected}
        accessibilityLabel={model.title}
        onPress={() => onPress(model.id)}
        style={layout.row}
      >
        {image && <LoadingImageView {...image} style={imageSize} />}
        {badgeImage !== undefined && (
          <PictureView source={badgeImage} resizeMode="contain" style={layout.badge} />
        )}
        {this.renderTexts()}
        <PictureView
          source={isSelected ? style.selectedImage : style.unselectedImage}
          resizeMode="contain"
          style={layout.mark}
        />
      </TouchableView>
    );
  }
}

export namespace ChoiceCell {
  export interface Props {
    model: Model;
    /** Where several can be chosen: "checkbox". */
    role?: 'radio' | 'checkbox';
    onPress(id: string | undefined): void;
  }

  export interface Size {
    width: number;
    height: number;
  }

  export class Model extends CellModel<ChoiceCell> {
    readonly id?: string;
    readonly title?: string;
    readonly subtitle?: string;
    readonly image?: LoadingImageView.Picture;
    readonly imageSize?: Size;
    readonly badgeImage?: ImageRequireSource;
    readonly searchedText?: string;
    readonly isSelected: boolean = false;
  }
}
