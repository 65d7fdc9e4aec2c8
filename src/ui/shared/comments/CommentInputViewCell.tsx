import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CommentInputView } from './CommentInputView';

const { constant } = ApplicationConstraints;

export class CommentInputViewCell extends ModelCell<
  CommentInputViewCell,
  CommentInputViewCell.Props
> {
  focus(): void {
    this.props.model.commentInput.viewInterface?.focus();
  }

  override render() {
    const { model, delegate, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <CommentInputView
          model={model.commentInput}
          commentInputViewOnChangeText={(text) =>
            delegate?.commentInputViewCellOnChangeText?.(this, text)
          }
          commentInputViewOnSubmitEditing={() =>
            delegate?.commentInputViewCellOnSubmitEditing?.(this)
          }
          commentInputViewOnPressContainer={() =>
            delegate?.commentInputViewCellOnPressContainer?.(this)
          }
          commentInputViewOnPressAvatar={() => delegate?.commentInputViewCellOnPressAvatar?.(this)}
          commentInputViewOnPressSend={() => delegate?.commentInputViewCellOnPressSend?.(this)}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x12,
  },
});

export namespace CommentInputViewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type OnEvent = (cell: CommentInputViewCell) => void;

  export interface Delegate {
    commentInputViewCellOnChangeText?(cell: CommentInputViewCell, text: string): void;
    commentInputViewCellOnSubmitEditing?: OnEvent;
    commentInputViewCellOnPressContainer?: OnEvent;
    commentInputViewCellOnPressAvatar?: OnEvent;
    commentInputViewCellOnPressSend?: OnEvent;
  }

  export class Model {
    cellInterface?: CommentInputViewCell;

    constructor(public commentInput: CommentInputView.Model) {}
  }
}
