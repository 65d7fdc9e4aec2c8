import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { RatingText } from '../parts/RatingText';
import { CardCell } from './CardCell';
import { CardModel } from './CardModel';

const { constant } = ApplicationConstraints;

/** The card of a fishing spot: it is rated instead of liked. */
export class FishingSpotCell extends CardCell<FishingSpotCell, FishingSpotCell.Props> {
  private readonly style = ComponentsStyle.instance.fishingSpotCell();

  protected override report(event: CardCell.Event | 'PressRating' | 'PressReviewCount'): void {
    const { model, delegate } = this.props;
    delegate?.[`fishingSpotCellOn${event}` as const]?.(this, model.id);
  }

  protected override reportImage(event: CardCell.ImageEvent, index: number): void {
    const { model, delegate } = this.props;
    delegate?.[`fishingSpotCellOn${event}` as const](this, model.id, index);
  }

  private renderRating() {
    const { rating, showReviewCount, reviewCount } = this.props.model;
    const { dotText, fishingSpotDetailsReviewCount, reviewsAccessibilityLabel } =
      ApplicationLocalization.instance;
    return (
      <View style={styles.rating}>
        <TouchableView
          accessibilityLabel={reviewsAccessibilityLabel}
          aria-valuetext={rating}
          onPress={() => this.report('PressRating')}
          style={styles.button}
        >
          <RatingText image={this.style.ratingImage} text={rating} style={this.style.ratingStyle} />
        </TouchableView>
        {showReviewCount && (
          <>
            <TextView style={this.style.dotStyle}>{dotText}</TextView>
            <TouchableView onPress={() => this.report('PressReviewCount')}>
              <TextView style={this.style.reviewCountStyle}>
                {fishingSpotDetailsReviewCount(reviewCount)}
              </TextView>
            </TouchableView>
          </>
        )}
      </View>
    );
  }

  override render() {
    return this.renderCard({
      backgroundColor: this.style.contentBackgroundColor,
      footer: this.renderRating(),
    });
  }
}

const styles = StyleSheet.create({
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x4,
    marginHorizontal: constant.x16,
  },
  button: { height: constant.x32, justifyContent: 'center' },
});

export namespace FishingSpotCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress = (cell: FishingSpotCell, id: string | undefined) => void;
  type OnImage = (cell: FishingSpotCell, id: string | undefined, index: number) => void;

  /** Optional is what a card can hide or disable. */
  export interface Delegate {
    fishingSpotCellOnPressAvatar?: OnPress;
    fishingSpotCellOnPressName?: OnPress;
    fishingSpotCellOnPressLocation: OnPress;
    fishingSpotCellOnPressMore?: OnPress;
    fishingSpotCellOnPressReadMore: OnPress;
    fishingSpotCellOnPressImage: OnImage;
    fishingSpotCellOnScrollImage: OnImage;
    fishingSpotCellOnPressRating: OnPress;
    fishingSpotCellOnPressReviewCount?: OnPress;
  }

  export class Model extends CardModel {
    /** The rating and the number of reviews, ready to show. */
    rating?: string;
    reviewCount = 0;
    showReviewCount = true;
    override cellInterface?: FishingSpotCell;
  }
}
