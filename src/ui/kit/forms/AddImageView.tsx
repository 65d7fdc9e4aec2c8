import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '../base/ModelView';
import { TouchableView } from '../base/TouchableView';
import { CompoundImage } from '../images/CompoundImage';
import { FallbackImage } from '../images/FallbackImage';
import { ImageButton } from '../images/ImageButton';
import { LoadingImageView } from '../images/LoadingImageView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** The place of one photo in a form. */
export class AddImageView extends ModelView<AddImageView, AddImageView.Props> {
  private readonly style = ComponentsStyle.instance.addImageView();
  private readonly deleteButton = new ImageButton.Model();

  constructor(props: AddImageView.Props) {
    super(props);
    const deleteImage = new CompoundImage(this.style.deleteImage, 'center');
    this.deleteButton.image = new LoadingImageView.Model(new FallbackImage(deleteImage, []), false);
  }

  private renderPhoto(image: FallbackImage) {
    const photo = new LoadingImageView.Model(image, false);
    photo.borderRadius = this.style.borderRadius;
    photo.imageBackgroundColor = this.style.imageBackgroundColor;
    return <LoadingImageView model={photo} style={styles.photo} />;
  }

  private renderInvitation() {
    return (
      <>
        <PictureView source={this.style.addImage} resizeMode="contain" style={styles.icon} />
        <TextView style={this.style.addTextStyle}>
          {ApplicationLocalization.instance.addImageTitle}
        </TextView>
      </>
    );
  }

  override render() {
    const { model, delegate } = this.props;
    const { index, image } = model;
    const { borderColor, borderWidth, borderStyle, borderRadius } = this.style;
    const texts = ApplicationLocalization.instance;
    return (
      <View style={styles.slot}>
        <TouchableView
          accessibilityLabel={image ? texts.imageAccessibilityLabel : texts.addImageTitle}
          disabled={model.isContainerDisabled}
          onPress={() => delegate?.addImageViewOnPressContainer(this, index, image)}
          style={[
            styles.container,
            { borderRadius },
            model.showBorder && { borderColor, borderWidth, borderStyle },
          ]}
        >
          {image ? this.renderPhoto(image) : this.renderInvitation()}
        </TouchableView>
        {image && (
          <ImageButton
            model={this.deleteButton}
            accessibilityLabel={texts.deleteTitle}
            onPress={() => delegate?.addImageViewOnPressDelete(this, index, image)}
            style={styles.delete}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  slot: { flex: 1, aspectRatio: 1 },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  photo: { width: '100%', height: '100%' },
  icon: { width: constant.x25, height: constant.x25 },
  delete: {
    position: 'absolute',
    top: constant.x4,
    end: constant.x4,
    width: constant.x25,
    height: constant.x25,
  },
});

export namespace AddImageView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    addImageViewOnPressContainer(view: AddImageView, index: number, image?: FallbackImage): void;
    addImageViewOnPressDelete(view: AddImageView, index: number, image: FallbackImage): void;
  }

  export class Model {
    showBorder = false;
    isContainerDisabled = false;
    viewInterface?: AddImageView;

    constructor(
      public index: number,
      public image?: FallbackImage,
    ) {}
  }
}
