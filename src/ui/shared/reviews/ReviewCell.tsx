import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ReviewView } from './ReviewView';

const { constant } = ApplicationConstraints;

export class ReviewCell
  extends ModelCell<ReviewCell, ReviewCell.Props>
  implements ReviewView.Delegate
{
  reviewViewOnPressContainer = (_: ReviewView, id: string | undefined) =>
    this.props.delegate?.reviewCellOnPressContainer?.(this, id);

  reviewViewOnPressAvatar = (_: ReviewView, id: string | undefined) =>
    this.props.delegate?.reviewCellOnPressAvatar?.(this, id);

  reviewViewOnPressName = (_: ReviewView, id: string | undefined) =>
    this.props.delegate?.reviewCellOnPressName?.(this, id);

  reviewViewOnPressMore = (_: ReviewView, id: string | undefined) =>
    this.props.delegate?.reviewCellOnPressMore?.(this, id);

  reviewViewOnPressImage = (_: ReviewView, id: string | undefined, index: number) =>
    this.props.delegate?.reviewCellOnPressImage?.(this, id, index);

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <ReviewView model={model.review} delegate={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
});

export namespace ReviewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress = (cell: ReviewCell, id: string | undefined) => void;

  export interface Delegate {
    reviewCellOnPressContainer?: OnPress;
    reviewCellOnPressAvatar?: OnPress;
    reviewCellOnPressName?: OnPress;
    reviewCellOnPressMore?: OnPress;
    reviewCellOnPressImage?(cell: ReviewCell, id: string | undefined, index: number): void;
  }

  export class Model {
    cellInterface?: ReviewCell;

    constructor(public review: ReviewView.Model) {}

    updateWith(other: Model | undefined): void {
      if (!other) return;
      this.review.updateWith(other.review);
    }
  }
}
