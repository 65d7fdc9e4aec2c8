import type { StyleProp, ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CardCell } from './CardCell';
import { FeedCardModel } from './CardModel';
import { FeedCardActions } from './FeedCardActions';

/** The card of a user's or a fishing water's post. */
export class PostCell extends CardCell<PostCell, PostCell.Props> {
  private readonly style = ComponentsStyle.instance.postCell();

  protected override report = (event: CardCell.Event | FeedCardActions.Event) => {
    const { model, delegate } = this.props;
    delegate?.[`postCellOn${event}` as const]?.(this, model.id);
  };

  protected override reportImage(event: CardCell.ImageEvent, index: number): void {
    const { model, delegate } = this.props;
    delegate?.[`postCellOn${event}` as const](this, model.id, index);
  }

  override render() {
    const localization = ApplicationLocalization.instance;
    return this.renderCard({
      backgroundColor: this.style.contentBackgroundColor,
      accessibilityLabel: localization.postCellAccessibilityLabel,
      footer: (
        <FeedCardActions
          model={this.props.model}
          style={this.style}
          texts={{
            details: localization.seePostTitle,
            detailsAccessibilityLabel: localization.seePostAccessibilityLabel,
            likeCount: localization.postDetailsLikeCount,
            commentCount: localization.postDetailsCommentCount,
          }}
          report={this.report}
        />
      ),
    });
  }
}

export namespace PostCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress = (cell: PostCell, id: string | undefined) => void;
  type OnImage = (cell: PostCell, id: string | undefined, index: number) => void;

  /** Optional is what a card can hide. */
  export interface Delegate {
    postCellOnPressAvatar: OnPress;
    postCellOnPressName: OnPress;
    postCellOnPressLocation: OnPress;
    postCellOnPressMore?: OnPress;
    postCellOnPressReadMore: OnPress;
    postCellOnPressImage: OnImage;
    postCellOnScrollImage: OnImage;
    postCellOnPressLike: OnPress;
    postCellOnPressComment: OnPress;
    postCellOnPressShare: OnPress;
    postCellOnPressDetails?: OnPress;
    postCellOnPressLikeCount: OnPress;
    postCellOnPressCommentCount?: OnPress;
  }

  export class Model extends FeedCardModel {
    override cellInterface?: PostCell;
  }
}
