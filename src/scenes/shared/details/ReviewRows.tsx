import { Component } from 'react';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import type { Review } from '@/data/models/Review';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import type { ReviewPresenter } from '@/ui/shared/presenters/ReviewPresenter';
import { AddReviewView } from '@/ui/shared/reviews/AddReviewView';
import { ReviewCell } from '@/ui/shared/reviews/ReviewCell';
import { RowGroup } from '@/ui/shared/rows/RowGroup';

const { ButtonName } = AnalyticsEvent;

/** What was said last about a water or fishing spot. Each row leads to all reviews. */
export class ReviewRows extends Component<ReviewRows.Props> {
  private tellOf(button: AnalyticsEvent.ButtonName) {
    return () => this.props.interactor.shouldHandleReviewsAction(button);
  }

  // They live as long as the rows, which are drawn again for new ones only.
  private readonly openReview = this.tellOf(ButtonName.cellReviewDetails);
  private readonly openAll = this.tellOf(ButtonName.cellReadAllReviews);
  private readonly addReview = this.tellOf(ButtonName.cellAddReview);

  override render() {
    const { lastReview, readReviews } = this.props.rows;
    return (
      <RowGroup>
        {lastReview && <ReviewCell model={lastReview} onPress={this.openReview} />}
        {readReviews && <TextDisclosureCell model={readReviews} onPress={this.openAll} />}
        <AddReviewView onPress={this.addReview} />
      </RowGroup>
    );
  }
}

interface Reviewed {
  reviewCount: number;
  lastReview?: Review;
}

export function reviewRows(
  { reviewCount, lastReview }: Reviewed,
  presenter: ReviewPresenter,
  readReviewsText: string,
): ReviewRows.Rows {
  if (reviewCount <= 0) return {};
  return {
    lastReview: lastReview && presenter.cellModel(lastReview),
    readReviews: new TextDisclosureCell.Model(readReviewsText, 0),
  };
}

export namespace ReviewRows {
  export interface Props {
    rows: Rows;
    interactor: { shouldHandleReviewsAction(button: AnalyticsEvent.ButtonName): void };
  }

  export interface Rows {
    lastReview?: ReviewCell.Model;
    readReviews?: TextDisclosureCell.Model;
  }
}
