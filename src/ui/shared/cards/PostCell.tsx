import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CardCell } from './CardCell';
import { FeedCardModel } from './CardModel';
import { FeedCardActions } from './FeedCardActions';

/** The card of a user's or a fishing water's post. */
export class PostCell extends CardCell<PostCell, PostCell.Model, FeedCardActions.Action> {
  private readonly style = ComponentsStyle.instance.postCell();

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
  export class Model extends FeedCardModel<PostCell> {}
}
