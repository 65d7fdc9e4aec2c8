import type { ImageRequireSource } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { outlinedButton } from '@/ui/kit/styles/outlinedButton';
import { AttributedText } from '@/ui/kit/text/AttributedText';

/** One of several equal ways to go on, told apart by their icons. */
export class PrimaryLargeImageTitleButton extends ModelView<
  PrimaryLargeImageTitleButton,
  PrimaryLargeImageTitleButton.Props
> {
  private readonly style = ComponentsStyle.instance.primaryLargeImageTitleButton();

  override render() {
    const { model, onPress } = this.props;
    const { titleStyle, height } = this.style;
    const button = fill(new ImageTitleButton.Model(), {
      ...outlinedButton,
      image: new CompoundImage(model.image),
      title: new AttributedText(model.title, titleStyle),
      isLoading: model.isLoading,
    });
    return <ImageTitleButton model={button} onPress={onPress} style={{ height }} />;
  }
}

export namespace PrimaryLargeImageTitleButton {
  export interface Props {
    model: Model;
    onPress(): void;
  }
  export class Model {
    readonly isLoading: boolean = false;
    viewInterface?: PrimaryLargeImageTitleButton;

    constructor(
      readonly image: ImageRequireSource,
      readonly title: string,
    ) {}
  }
}
