import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CommentView } from './CommentView';

const { constant } = ApplicationConstraints;

export class CommentCell<Type = number>
  extends ModelCell<CommentCell<Type>, CommentCell.Props<Type>>
  implements CommentView.Delegate
{
  commentViewOnPressContainer = (_: CommentView, id: string | undefined) =>
    this.props.delegate?.commentCellOnPressContainer?.(this, id);

  commentViewOnPressAvatar = (_: CommentView, id: string | undefined) =>
    this.props.delegate?.commentCellOnPressAvatar?.(this, id);

  commentViewOnPressName = (_: CommentView, id: string | undefined) =>
    this.props.delegate?.commentCellOnPressName?.(this, id);

  commentViewOnPressMore = (_: CommentView, id: string | undefined) =>
    this.props.delegate?.commentCellOnPressMore?.(this, id);

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <CommentView model={model.comment} delegate={this} />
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

export namespace CommentCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress<Type> = (cell: CommentCell<Type>, id: string | undefined) => void;

  export interface Delegate<Type = number> {
    commentCellOnPressContainer?: OnPress<Type>;
    commentCellOnPressAvatar?: OnPress<Type>;
    commentCellOnPressName?: OnPress<Type>;
    commentCellOnPressMore?: OnPress<Type>;
  }

  export class Model<Type = number> {
    cellInterface?: CommentCell<Type>;

    constructor(
      public comment: CommentView.Model,
      public type: Type,
    ) {}

    updateWith(other: Model<Type> | undefined): void {
      if (!other) return;
      this.comment.updateWith(other.comment);
      this.type = other.type;
    }
  }
}
