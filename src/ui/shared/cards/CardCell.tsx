import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { redraw } from '@/ui/kit/base/redraw';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import type { CardModel } from './CardModel';
import { ExpandableText } from './ExpandableText';
import { ImageSliderView } from './ImageSliderView';
import { UserLocationView } from './UserLocationView';

const { constant } = ApplicationConstraints;

/** What every card shows of its item: who, words and photos. */
export abstract class CardCell<
  Self extends { reload(): void },
  Model extends CardModel<Self>,
  OwnAction extends string,
> extends ModelCell<Self, CardCell.Props<Model, OwnAction>> {
  protected readonly report = (action: CardCell.Action | OwnAction, image?: number) =>
    this.props.onAction(action, this.props.model.id, image);

  private readonly openImage = (index: number) => this.report('image', index);

  private readonly unfoldDescription = () => {
    const { model } = this.props;
    const { state, description } = model;
    state.showFullDescription = true;
    redraw(model, { description: description && fill(description, { showFullText: true }) });
  };

  protected renderCard({ backgroundColor, accessibilityLabel, banners, footer }: CardCell.Look) {
    const { model, style } = this.props;
    const { user, description, images } = model;
    return (
      <View
        role={accessibilityLabel ? 'cell' : undefined}
        accessibilityLabel={accessibilityLabel}
        // Android would say the name in place of the words inside, and never stop at those.
        importantForAccessibility="no"
        style={[{ backgroundColor }, style]}
      >
        <View style={styles.head}>
          <UserLocationView model={user} onAction={this.report} />
        </View>
        {description && (
          <ExpandableText
            model={description}
            onPressReadMore={this.unfoldDescription}
            style={styles.description}
          />
        )}
        {images && (
          <View style={styles.photos}>
            <ImageSliderView
              model={images}
              onPressImage={this.openImage}
              style={StyleSheet.absoluteFill}
            />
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
  export type Action = UserLocationView.Action | 'image';

  export interface Props<Model, OwnAction extends string> {
    model: Model;
    /** Hears of every tap on a part of the card. */
    onAction(action: Action | OwnAction, id: string | undefined, image?: number): void;
    style?: StyleProp<ViewStyle>;
  }

  export interface Look {
    backgroundColor: string;
    accessibilityLabel?: string;
    /** They lie over the photos: without photos there are none. */
    banners?: ReactNode;
    footer: ReactNode;
  }
}
