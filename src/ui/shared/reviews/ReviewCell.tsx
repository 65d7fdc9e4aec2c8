import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ReviewView } from './ReviewView';

const { constant } = ApplicationConstraints;

export class ReviewCell<Type = number>
  extends ModelCell<ReviewCell<Type>, ReviewCell.Props<Type>>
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
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress<Type> = (cell: ReviewCell<Type>, id: string | undefined) => void;

  export interface Delegate<Type = number> {
    reviewCellOnPressContainer?: OnPress<Type>;
    reviewCellOnPressAvatar?: OnPress<Type>;
    reviewCellOnPressName?: OnPress<Type>;
    reviewCellOnPressMore?: OnPress<Type>;
    reviewCellOnPressImage?(cell: ReviewCell<Type>, id: string | undefined, index: number): void;
  }

  export class Model<Type = number> {
    cellInterface?: ReviewCell<Type>;

    constructor(
      public review: ReviewView.Model,
      public type: Type,
    ) {}

    updateWith(other: Model<Type> | undefined): void {
      if (!other) return;
      this.review.updateWith(other.review);
      this.type = other.type;
    }
  }
}
