import { StyleSheet } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { BannerView } from './BannerView';
import { CardCell } from './CardCell';
import { FeedCardModel } from './CardModel';
import { FeedCardActions } from './FeedCardActions';

const { constant } = ApplicationConstraints;

/** The card of a catch. */
export class CatchCell extends CardCell<CatchCell, CatchCell.Model, FeedCardActions.Action> {
  private readonly style = ComponentsStyle.instance.catchCell();

  private renderBanners() {
    const { showRecord, dateBannerText, images } = this.props.model;
    const hasDots = images !== undefined && images.images.length > 1;
    return (
      <>
        {showRecord && (
          <BannerView
            text={ApplicationLocalization.instance.recordTitle}
            image={this.style.recordImage}
            imageTintColor={this.style.recordImageTintColor}
            backgroundColor={this.style.recordBackgroundColor}
            style={styles.record}
          />
        )}
        {dateBannerText !== undefined && (
          <BannerView
            text={dateBannerText}
            image={this.style.calendarImage}
            imageTintColor={this.style.calendarImageTintColor}
            backgroundColor={this.style.calendarBackgroundColor}
            style={[styles.date, hasDots && styles.aboveDots]}
          />
        )}
      </>
    );
  }

  override render() {
    const localization = ApplicationLocalization.instance;
    return this.renderCard({
      backgroundColor: this.style.contentBackgroundColor,
      accessibilityLabel: localization.catchCellAccessibilityLabel,
      banners: this.renderBanners(),
      footer: (
        <FeedCardActions
          model={this.props.model}
          style={this.style}
          texts={{
            details: localization.seeCatchTitle,
            detailsAccessibilityLabel: localization.seeCatchAccessibilityLabel,
            likeCount: localization.catchDetailsLikeCount,
            commentCount: localization.catchDetailsCommentCount,
          }}
          report={this.report}
        />
      ),
    });
  }
}

const styles = StyleSheet.create({
  record: { position: 'absolute', top: constant.x16, end: constant.x16 },
  date: {
    position: 'absolute',
    bottom: constant.x16,
    start: constant.x16,
    end: constant.x16,
  },
  aboveDots: { bottom: constant.x32 },
});

export namespace CatchCell {
  export class Model extends FeedCardModel<CatchCell> {
    /** A personal record. */
    readonly showRecord: boolean = false;
    /** When it was the best. */
    readonly dateBannerText?: string;
  }
}
