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
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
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
    const { model, onPressSend } = this.props;
    const { text, isSending } = model;
    const { enabledSendImageTintColor, disabledSendImageTintColor } = this.style;
    const isDisabled = text === '';
    return (
      <TouchablePart
        accessibilityLabel={ApplicationLocalization.instance.sendTitle}
        aria-busy={isSending}
        onPress={isDisabled ? undefined : () => !isSending && onPressSend?.()}
        style={styles.sendReach}
      >
        {isSending ? (
          <ActivityIndicator color={this.style.sendActivityIndicatorColor} />
        ) : (
          <PictureView
            source={this.style.sendImage}
            resizeMode="contain"
            tintColor={isDisabled ? disabledSendImageTintColor : enabledSendImageTintColor}
            style={styles.send}
          />
        )}
      </TouchablePart>
    );
  }

  override render() {
    const { model, onPress, onChangeText } = this.props;
    const { height, backgroundColor, borderColor, borderWidth, borderRadius } = this.style;
    const isEditable = onPress === undefined;
    return (
      <View style={styles.cell}>
        <TouchablePart accessibilityLabel={model.placeholder} onPress={onPress} style={styles.row}>
          <AvatarImageView model={model.avatar} />
          <View
            style={[
              styles.box,
              { minHeight: height, backgroundColor, borderColor, borderWidth, borderRadius },
            ]}
          >
            <View
              aria-hidden={!isEditable}
              pointerEvents={isEditable ? 'auto' : 'none'}
              style={styles.field}
            >
              <ModelTextInput
                ref={this.input}
                model={model}
                editable={isEditable}
                multiline={isEditable}
                accessibilityLabel={model.placeholder}
                placeholderTextColor={this.style.placeholderTextColor}
                onChangeText={onChangeText}
                style={[styles.text, this.style.textStyle]}
              />
            </View>
            {this.renderSendButton()}
          </View>
        </TouchablePart>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  cell: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x12,
  },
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
    /** Makes it a row that leads on. */
    onPress?(): void;
    onChangeText?(text: string): void;
    onPressSend?(): void;
  }

  export class Model extends TextInputModel {
    /** The field follows it: the owner writes every change back. */
    override readonly text: string = '';
    readonly isSending: boolean = false;
    viewInterface?: CommentInputView;

    constructor(readonly avatar: AvatarImageView.Model) {
      super();
    }
  }
}
