import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '../base/ModelView';
import type { FallbackImage } from '../images/FallbackImage';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';
import { AddImageView } from './AddImageView';

const { constant } = ApplicationConstraints;

/** The photos of a form, side by side, and what kinds of photos there may be. */
export class AddImagesView
  extends ModelView<AddImagesView, AddImagesView.Props>
  implements AddImageView.Delegate
{
  private readonly style = ComponentsStyle.instance.addImagesView();

  addImageViewOnPressContainer(_: AddImageView, index: number, image?: FallbackImage): void {
    this.props.delegate?.addImagesViewOnPressContainer(this, index, image);
  }

  addImageViewOnPressDelete(_: AddImageView, index: number, image: FallbackImage): void {
    this.props.delegate?.addImagesViewOnPressDelete(this, index, image);
  }

  private renderSlot = (_: unknown, index: number) => {
    const slot = new AddImageView.Model(index, this.props.model.images[index]);
    slot.showBorder = !slot.image;
    return (
      <Fragment key={index}>
        {index > 0 && <View style={styles.space} />}
        <AddImageView model={slot} delegate={this} />
      </Fragment>
    );
  };

  override render() {
    const { imageCount } = this.props.model;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        <View style={styles.slots}>{Array.from({ length: imageCount }, this.renderSlot)}</View>
        <TextView style={[styles.disclaimer, this.style.disclaimerTextStyle]}>
          {ApplicationLocalization.instance.supportedImageFormatsText}
        </TextView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  slots: { flexDirection: 'row' },
  space: { width: constant.x8 },
  disclaimer: { marginTop: constant.x4 },
});

export namespace AddImagesView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    addImagesViewOnPressContainer(view: AddImagesView, index: number, image?: FallbackImage): void;
    addImagesViewOnPressDelete(view: AddImagesView, index: number, image: FallbackImage): void;
  }

  export class Model {
    viewInterface?: AddImagesView;

    constructor(
      public images: FallbackImage[],
      public imageCount: number,
    ) {}
  }
}
