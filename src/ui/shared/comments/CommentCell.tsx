import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CommentView } from './CommentView';

const { constant } = ApplicationConstraints;

export class CommentCell
  extends ModelCell<CommentCell, CommentCell.Props>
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
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress = (cell: CommentCell, id: string | undefined) => void;

  export interface Delegate {
    commentCellOnPressContainer?: OnPress;
    commentCellOnPressAvatar?: OnPress;
    commentCellOnPressName?: OnPress;
    commentCellOnPressMore?: OnPress;
  }

  export class Model {
    cellInterface?: CommentCell;

    constructor(public comment: CommentView.Model) {}

    updateWith(other: Model | undefined): void {
      if (!other) return;
      this.comment.updateWith(other.comment);
    }
  }
}
