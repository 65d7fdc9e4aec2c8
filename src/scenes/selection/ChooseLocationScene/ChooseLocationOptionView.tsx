import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { waterPlaceholder } from '@/ui/shared/presenters/placeholders';
import { ChooseLocationLocalization } from './ChooseLocationLocalization';
import { ChooseLocationStyle } from './ChooseLocationStyle';

const { constant } = ApplicationConstraints;

/** One of the waters that a place can have. */
export class ChooseLocationOptionView extends ModelView<
  ChooseLocationOptionView,
  ChooseLocationOptionView.Props
> {
  private readonly style = ChooseLocationStyle.instance.option;

  private renderImage() {
    const { imageSize: size, imageBorderRadius: borderRadius } = this.style;
    const { activityIndicatorColor, imageBackgroundColor } = this.style;
    return (
      <LoadingImageView
        image={this.props.model.details.image ?? new FallbackImage(waterPlaceholder, [])}
        {...{ activityIndicatorColor, imageBackgroundColor, borderRadius }}
        style={{ width: size, height: size }}
      />
    );
  }

  private renderTitle() {
    const { title, isTitleHighlighted, showNameBadge } = this.props.model.details;
    const { badgeImage, badgeSize, titleStyle, highlightedTitleStyle } = this.style;
    return (
      <View style={styles.line}>
        {showNameBadge && (
          <PictureView source={badgeImage} style={{ width: badgeSize, height: badgeSize }} />
        )}
        <TextView style={[styles.title, isTitleHighlighted ? highlightedTitleStyle : titleStyle]}>
          {title}
        </TextView>
      </View>
    );
  }

  private renderNote() {
    const { isRecommended, distance } = this.props.model.details;
    if (!isRecommended) {
      return distance && <TextView style={this.style.distanceStyle}>{distance}</TextView>;
    }
    const { recommendedBackgroundColor: backgroundColor, recommendedBorderRadius: borderRadius } =
      this.style;
    return (
      <View style={[styles.recommended, { backgroundColor, borderRadius }]}>
        <TextView style={this.style.recommendedStyle}>
          {ChooseLocationLocalization.instance.recommendedTitle}
        </TextView>
      </View>
    );
  }

  override render() {
    const { title, isSelected, isLoading } = this.props.model.details;
    const { checkmarkSize, selectedCheckmarkImage, unselectedCheckmarkImage } = this.style;
    return (
      <TouchableView
        accessibilityRole="radio"
        aria-checked={isSelected}
        aria-busy={isLoading}
        accessibilityLabel={title}
        onPress={this.props.onPress}
        style={[styles.option, { backgroundColor: this.style.backgroundColor }]}
      >
        {this.renderImage()}
        <View style={styles.texts}>
          {isLoading ? (
            <ActivityIndicator color={this.style.activityIndicatorColor} style={styles.indicator} />
          ) : (
            <>
              {this.renderTitle()}
              {this.renderNote()}
            </>
          )}
        </View>
        <PictureView
          source={isSelected ? selectedCheckmarkImage : unselectedCheckmarkImage}
          style={{ width: checkmarkSize, height: checkmarkSize }}
        />
      </TouchableView>
    );
  }
}

const styles = StyleSheet.create({
  option: {
    minHeight: constant.x64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  texts: { flex: 1, gap: constant.x2, alignItems: 'flex-start' },
  indicator: { alignSelf: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: constant.x4 },
  title: { flexShrink: 1 },
  recommended: { paddingHorizontal: constant.x8, paddingVertical: constant.x2 },
});

export namespace ChooseLocationOptionView {
  export interface Props {
    model: Model;
    onPress(): void;
  }

  export class Details {
    readonly image?: FallbackImage;
    readonly title?: string;
    readonly isTitleHighlighted: boolean = false;
    readonly showNameBadge: boolean = false;
    readonly distance?: string;
    readonly isRecommended: boolean = false;
    readonly isSelected: boolean = false;
    readonly isLoading: boolean = false;
  }

  export class Model {
    readonly details = new Details();
    viewInterface?: ChooseLocationOptionView;
  }
}
