import { createRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { reach } from '@/ui/kit/base/reach';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { ModelTextInput } from '@/ui/kit/fields/ModelTextInput';
import { TextInputModel } from '@/ui/kit/fields/TextInputModel';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';

const { constant } = ApplicationConstraints;

/** Where a comment is written, or only a row that leads there. */
export class CommentInputView extends ModelView<CommentInputView, CommentInputView.Props> {
  private readonly style = ComponentsStyle.instance.commentInputView();
  private readonly input = createRef<ModelTextInput>();

  focus(): void {
    this.input.current?.focus();
  }

  private renderSendButton() {
    const { isSendDisabled, isSendLoading } = this.props.model;
    const { enabledSendImageTintColor, disabledSendImageTintColor } = this.style;
    return (
      <TouchablePart
        accessibilityLabel={ApplicationLocalization.instance.sendTitle}
        isDisabled={isSendDisabled}
        onPress={() => {
          if (!isSendLoading) this.props.commentInputViewOnPressSend?.();
        }}
        style={styles.sendReach}
      >
        {isSendLoading ? (
          <ActivityIndicator color={this.style.sendActivityIndicatorColor} />
        ) : (
          <PictureView
            source={this.style.sendImage}
            resizeMode="contain"
            tintColor={isSendDisabled ? disabledSendImageTintColor : enabledSendImageTintColor}
            style={styles.send}
          />
        )}
      </TouchablePart>
    );
  }

  override render() {
    const { model } = this.props;
    const { backgroundColor, borderColor, borderWidth, borderRadius } = this.style;
    return (
      <TouchablePart
        accessibilityLabel={model.placeholder}
        isDisabled={model.isContainerDisabled}
        onPress={() => this.props.commentInputViewOnPressContainer?.()}
        style={styles.row}
      >
        <AvatarImageView
          model={model.avatar}
          delegate={{
            avatarImageViewOnPress: () => this.props.commentInputViewOnPressAvatar?.(),
          }}
        />
        <View
          style={[
            styles.box,
            {
              minHeight: this.style.height,
              backgroundColor,
              borderColor,
              borderWidth,
              borderRadius,
            },
          ]}
        >
          <View pointerEvents={model.isEditable ? 'auto' : 'none'} style={styles.field}>
            <ModelTextInput
              ref={this.input}
              model={model}
              editable={model.isEditable}
              multiline={model.multiline}
              accessibilityLabel={model.placeholder}
              placeholderTextColor={this.style.placeholderTextColor}
              onChangeText={(text) => this.props.commentInputViewOnChangeText?.(text)}
              onSubmitEditing={() => this.props.commentInputViewOnSubmitEditing?.()}
              style={[styles.text, this.style.textStyle]}
            />
          </View>
          {this.renderSendButton()}
        </View>
      </TouchablePart>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: constant.x8 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    padding: constant.x8,
  },
  field: { flex: 1 },
  // Some lines; more of them scroll inside.
  text: { maxHeight: constant.x100 },
  sendReach: reach({ top: constant.x8, bottom: constant.x8, horizontal: constant.x8 }),
  send: { width: constant.x24, height: constant.x24 },
});

export namespace CommentInputView {
  export interface Props {
    model: Model;
    commentInputViewOnChangeText?(text: string): void;
    commentInputViewOnSubmitEditing?(): void;
    commentInputViewOnPressContainer?(): void;
    commentInputViewOnPressAvatar?(): void;
    commentInputViewOnPressSend?(): void;
  }

  export class Model extends TextInputModel {
    /** The field follows it: the owner writes every change back. */
    override text = '';
    isEditable = true;
    isContainerDisabled = true;
    isSendDisabled = false;
    isSendLoading = false;
    multiline = false;
    viewInterface?: CommentInputView;

    constructor(public avatar: AvatarImageView.Model) {
      super();
    }
  }
}
