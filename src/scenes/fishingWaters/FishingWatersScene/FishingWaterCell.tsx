/*
 * Draws the card of one fishing water: a head with avatar, name and a button for more, a square of
 * photos if there are some, and a foot with the rating and a details button. The cell decides
 * nothing about a tap; it passes the water's id to the callbacks in its props, and the place of
 * the photo with it when a picture is tapped. Texts and images come ready in the model.
 */
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { ImageSliderView } from '@/ui/shared/cards/ImageSliderView';
import type { PhotoPager } from '@/ui/shared/cards/PhotoPager';
import { detailsButton } from '@/ui/shared/parts/detailsButton';
import { MoreButton } from '@/ui/shared/parts/MoreButton';
import { RatingText } from '@/ui/shared/parts/RatingText';

const { constant } = ApplicationConstraints;

/** The card of a lake or river. */
export class FishingWaterCell extends ModelCell<FishingWaterCell, FishingWaterCell.Props> {
  private readonly style = ComponentsStyle.instance.fishingWaterCell();

  /**
   * The name alone opens the water from here; avatar and badge lie outside the touchable. The
   * label is the full name, even where the visible text is cut off after two lines.
   */
  private renderHead() {
    const { model, onPress, onPressMore } = this.props;
    return (
      <View style={styles.head}>
        <LoadingImageView {...model.avatarImage} style={styles.avatar} />
        {model.showNameBadge && (
          <PictureView source={this.style.badgeImage} resizeMode="contain" style={styles.badge} />
        )}
        <TouchableView
          accessibilityLabel={model.name}
          onPress={() => onPress(model.id)}
          style={styles.name}
        >
          <TextView numberOfLines={2} style={this.style.nameStyle}>
            {model.name}
          </TextView>
        </TouchableView>
        <MoreButton
          name={model.name}
          image={this.style.moreImage}
          onPress={() => onPressMore(model.id)}
        />
      </View>
    );
  }

  /**
   * A water without images gets no photo area at all, not an empty square. The slider fills its
   * parent absolutely and adds no height of its own, so the wrapper around it has to set the size.
   * The details button has the same title on every card, so the water's name goes along as its
   * accessibility value to tell the cards apart.
   */
  override render() {
    const { model, onPress, onPressImage } = this.props;
    const { detailsTitle } = ApplicationLocalization.instance;
    return (
      <View
        role="cell"
        style={[styles.card, { backgroundColor: this.style.contentBackgroundColor }]}
      >
        {this.renderHead()}
        {model.images && (
          <View style={styles.photos}>
            <ImageSliderView
              model={model.images}
              onPressImage={(index) => onPressImage(model.id, index)}
              style={StyleSheet.absoluteFill}
            />
          </View>
        )}
        <View style={styles.foot}>
          <RatingText
            image={this.style.ratingImage}
            text={model.rating}
            style={this.style.ratingStyle}
          />
          <LoadingButton
            model={detailsButton(detailsTitle, this.style.detailsButtonStyle)}
            aria-valuetext={model.name}
            onPress={() => onPress(model.id)}
            style={styles.details}
          />
        </View>
      </View>
    );
  }
}

/**
 * The card's top and bottom borders borrow the height and colour of the list separators, so both
 * change together.
 */
const separator = ComponentsStyle.instance.separatorCell();

/**
 * An aspect ratio of 1 makes the photo area as high as it is wide: 390 across gives 390 down. The
 * name is as high as the avatar and centred in it, so one line or two leave the head at the same
 * height.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: constant.x16,
    borderTopWidth: separator.height,
    borderBottomWidth: separator.height,
    borderColor: separator.color,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingTop: constant.x8,
    paddingHorizontal: constant.x16,
  },
  avatar: { width: constant.x50, height: constant.x50 },
  badge: { width: constant.x16, height: constant.x16 },
  name: { flex: 1, height: constant.x50, justifyContent: 'center' },
  photos: { aspectRatio: 1, marginTop: constant.x8 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: constant.x44,
    marginHorizontal: constant.x16,
  },
  details: { height: constant.x32 },
});

export namespace FishingWaterCell {
  export interface Props {
    model: Model;
    /**
     * The id may be undefined because the model's id is optional, so whoever handles a tap has to
     * cope with that.
     */
    onPress(id: string | undefined): void;
    onPressMore(id: string | undefined): void;
    /**
     * The index is the place of the tapped photo as the slider reports it.
     */
    onPressImage(id: string | undefined, index: number): void;
  }

  export class Model extends CellModel<FishingWaterCell> {
    /** Told with every tap. */
    readonly id?: string;
    readonly name?: string;
    /** Somebody answers for what its page says. */
    readonly showNameBadge: boolean = false;
    /**
     * Undefined leaves out the photo area of the card.
     */
    readonly images?: PhotoPager.Model;
    /** The stars and the number of reviews, ready to show. */
    readonly rating?: string;

    /**
     * The avatar is the one part a card can't be made without; the other fields are optional or
     * have a default.
     */
    constructor(readonly avatarImage: LoadingImageView.Picture) {
      super();
    }
  }
}
