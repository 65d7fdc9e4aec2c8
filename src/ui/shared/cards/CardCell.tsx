import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import type { CardModel } from './CardModel';
import { ExpandableText } from './ExpandableText';
import { ImageSliderView } from './ImageSliderView';
import { UserLocationView } from './UserLocationView';

const { constant } = ApplicationConstraints;

/** What every card shows of its item: who, words and photos. */
export abstract class CardCell<
  Self,
  Props extends { model: CardModel & { cellInterface?: Self }; style?: StyleProp<ViewStyle> },
>
  extends ModelCell<Self, Props>
  implements UserLocationView.Delegate, ExpandableText.Delegate, ImageSliderView.Delegate
{
  /** Tells the owner under the card's own name: "PressLike" is `catchCellOnPressLike`. */
  protected abstract report(event: CardCell.Event): void;
  protected abstract reportImage(event: CardCell.ImageEvent, index: number): void;

  userLocationViewOnPressAvatar = () => this.report('PressAvatar');
  userLocationViewOnPressName = () => this.report('PressName');
  userLocationViewOnPressLocation = () => this.report('PressLocation');
  userLocationViewOnPressMore = () => this.report('PressMore');
  expandableTextOnPressReadMore = () => this.report('PressReadMore');

  imageSliderViewOnPressImage(_: ImageSliderView, index: number): void {
    this.reportImage('PressImage', index);
  }

  imageSliderViewOnScrollImage(_: ImageSliderView, index: number): void {
    this.reportImage('ScrollImage', index);
  }

  protected renderCard({ backgroundColor, accessibilityLabel, banners, footer }: CardCell.Look) {
    const { model, style } = this.props;
    const { user, showDescription, description, images } = model;
    return (
      <View
        role={accessibilityLabel ? 'cell' : undefined}
        accessibilityLabel={accessibilityLabel}
        style={[{ backgroundColor }, style]}
      >
        <View style={styles.head}>{user && <UserLocationView model={user} delegate={this} />}</View>
        {showDescription && (
          <View style={styles.description}>
            {description && <ExpandableText model={description} delegate={this} />}
          </View>
        )}
        {images && (
          <View style={styles.photos}>
            <ImageSliderView model={images} delegate={this} style={StyleSheet.absoluteFill} />
            {banners}
          </View>
        )}
        {footer}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: { marginVertical: constant.x8, marginHorizontal: constant.x16 },
  description: { marginBottom: constant.x8, marginHorizontal: constant.x16 },
  photos: { aspectRatio: 1 },
});

export namespace CardCell {
  export type Event = 'PressAvatar' | 'PressName' | 'PressLocation' | 'PressMore' | 'PressReadMore';
  export type ImageEvent = 'PressImage' | 'ScrollImage';

  export interface Look {
    backgroundColor: string;
    accessibilityLabel?: string;
    /** They lie over the photos: without photos there are none. */
    banners?: ReactNode;
    footer: ReactNode;
  }
}
