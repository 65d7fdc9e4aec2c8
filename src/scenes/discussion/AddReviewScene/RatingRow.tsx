import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { colors, images } = ApplicationStyle;
const { constant } = ApplicationConstraints;

const STARS = [1, 2, 3, 4, 5];

/** The stars that somebody gives. */
export class RatingRow extends PureComponent<RatingRow.Props> {
  private renderStar = (star: number) => {
    const { form, rating } = this.props;
    const { starsAccessibilityLabel } = ApplicationLocalization.instance;
    return (
      <TouchableView
        key={star}
        accessibilityRole="radio"
        accessibilityLabel={starsAccessibilityLabel(star, STARS.length)}
        aria-checked={star === rating}
        onPress={() => form.shouldUpdate('rating', star)}
      >
        <PictureView
          source={images.mediumStarIcon}
          resizeMode="contain"
          tintColor={star <= rating ? colors.primaryDarker : colors.gray}
          style={styles.star}
        />
      </TouchableView>
    );
  };

  override render() {
    return <View style={styles.stars}>{STARS.map(this.renderStar)}</View>;
  }
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', justifyContent: 'center', gap: constant.x8 },
  star: { width: constant.x50, height: constant.x50 },
});

export namespace RatingRow {
  export interface Props {
    form: { shouldUpdate(name: 'rating', rating: number): void };
    rating: number;
  }
}
