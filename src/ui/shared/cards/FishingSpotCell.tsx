import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '@/ui/kit/base/reach';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { RatingText } from '../parts/RatingText';
import { CardCell } from './CardCell';
import { CardModel } from './CardModel';

const { constant } = ApplicationConstraints;

/** The card of a fishing spot: it is rated instead of liked. */
export class FishingSpotCell extends CardCell<
  FishingSpotCell,
  FishingSpotCell.Model,
  FishingSpotCell.Action
> {
  private readonly style = ComponentsStyle.instance.fishingSpotCell();

  private renderRating() {
    const { rating, reviewCount } = this.props.model;
    const { dotText, fishingSpotDetailsReviewCount, reviewsAccessibilityLabel } =
      ApplicationLocalization.instance;
    return (
      <View style={styles.rating}>
        <TouchableView
          accessibilityLabel={reviewsAccessibilityLabel}
          aria-valuetext={rating}
          onPress={() => this.report('rating')}
          style={styles.button}
        >
          <RatingText image={this.style.ratingImage} text={rating} style={this.style.ratingStyle} />
        </TouchableView>
        <TextView aria-hidden style={this.style.dotStyle}>
          {dotText}
        </TextView>
        <TouchableView onPress={() => this.report('reviewCount')} style={styles.button}>
          <TextView style={this.style.reviewCountStyle}>
            {fishingSpotDetailsReviewCount(reviewCount)}
          </TextView>
        </TouchableView>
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
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: constant.x4,
    marginHorizontal: constant.x16,
  },
  button: {
    height: constant.x44,
    justifyContent: 'center',
    ...reach({ bottom: constant.x12, horizontal: constant.x6 }),
  },
});

export namespace FishingSpotCell {
  export type Action = 'rating' | 'reviewCount';

  export class Model extends CardModel<FishingSpotCell> {
    /** The rating and the number of reviews, ready to show. */
    readonly rating?: string;
    readonly reviewCount: number = 0;
  }
}
