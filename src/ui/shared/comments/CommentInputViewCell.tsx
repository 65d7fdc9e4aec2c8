import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CommentInputView } from './CommentInputView';

const { constant } = ApplicationConstraints;

export class CommentInputViewCell<Type = number> extends ModelCell<
  CommentInputViewCell<Type>,
  CommentInputViewCell.Props<Type>
> {
  focus(): void {
    this.props.model.commentInput.viewInterface?.focus();
  }

  override render() {
    const { model, delegate, style } = this.props;
    const { type } = model;
    return (
      <View style={[styles.row, style]}>
        <CommentInputView
          model={model.commentInput}
          commentInputViewOnChangeText={(text) =>
            delegate?.commentInputViewCellOnChangeText?.(this, text, type)
          }
          commentInputViewOnSubmitEditing={() =>
            delegate?.commentInputViewCellOnSubmitEditing?.(this, type)
          }
          commentInputViewOnPressContainer={() =>
            delegate?.commentInputViewCellOnPressContainer?.(this, type)
          }
          commentInputViewOnPressAvatar={() =>
            delegate?.commentInputViewCellOnPressAvatar?.(this, type)
          }
          commentInputViewOnPressSend={() =>
            delegate?.commentInputViewCellOnPressSend?.(this, type)
          }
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
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  type OnEvent<Type> = (cell: CommentInputViewCell<Type>, type: Type) => void;

  export interface Delegate<Type = number> {
    commentInputViewCellOnChangeText?(
      cell: CommentInputViewCell<Type>,
      text: string,
      type: Type,
    ): void;
    commentInputViewCellOnSubmitEditing?: OnEvent<Type>;
    commentInputViewCellOnPressContainer?: OnEvent<Type>;
    commentInputViewCellOnPressAvatar?: OnEvent<Type>;
    commentInputViewCellOnPressSend?: OnEvent<Type>;
  }

  export class Model<Type = number> {
    cellInterface?: CommentInputViewCell<Type>;

    constructor(
      public commentInput: CommentInputView.Model,
      public type: Type,
    ) {}
  }
}
