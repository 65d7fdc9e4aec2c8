import { StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage, type PictureSource } from '@/ui/kit/images/CompoundImage';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** Something with a button that leads out of the app: to a call, or to a web page. */
export class LinkCell extends ModelCell<LinkCell, LinkCell.Props> {
  private readonly style = ComponentsStyle.instance.linkCell();

  private button(): ImageTitleButton.Model {
    const { buttonTitle, buttonImage } = this.props.model;
    const { button, buttonTitleStyle, buttonImageTintColor } = this.style;
    return fill(new ImageTitleButton.Model(), {
      ...button,
      title: new AttributedText(buttonTitle, buttonTitleStyle),
      image: buttonImage ? new CompoundImage(buttonImage) : undefined,
      imageTintColor: buttonImageTintColor,
      contentMarginStart: constant.x16,
      contentMarginEnd: constant.x16,
    });
  }

  override render() {
    const { model, onPressLink } = this.props;
    const { backgroundColor, titleStyle, subtitleStyle, buttonHeight } = this.style;
    return (
      <View style={[styles.row, { backgroundColor }]}>
        <TextView style={titleStyle}>{model.title}</TextView>
        {model.subtitle !== undefined && (
          <TextView style={[styles.subtitle, subtitleStyle]}>{model.subtitle}</TextView>
        )}
        <ImageTitleButton
          model={this.button()}
          aria-valuetext={model.title}
          onPress={() => onPressLink(model.url)}
          style={[styles.button, { height: buttonHeight }]}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    gap: constant.x4,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  subtitle: { marginBottom: constant.x4 },
  button: { alignSelf: 'flex-start' },
});

export namespace LinkCell {
  export interface Props {
    model: Model;
    onPressLink(url: string | undefined): void;
  }

  export class Model extends CellModel<LinkCell> {
    readonly title?: string;
    readonly subtitle?: string;
    readonly buttonTitle?: string;
    readonly buttonImage?: PictureSource;
    /** Without one the button does nothing. */
    readonly url?: string;
  }
}
