import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { copyFields } from '@/core/helpers/copyFields';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import type { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { startOfText } from './startOfText';

const { colors, fonts } = ApplicationStyle;

const FOLDED_LINES = 2;

/** A text that shows its beginning until its owner unfolds it. */
export class ExpandableText extends ModelView<ExpandableText, ExpandableText.Props> {
  private renderText() {
    const { text, showFullText, maximumCharacterCount, trimCharacterCount } = this.props.model;
    const isFolded = !showFullText && (text?.text?.length ?? 0) >= maximumCharacterCount;
    if (!text?.text || !isFolded) {
      return <TextView style={[styles.text, text?.style]}>{text?.text}</TextView>;
    }
    return (
      <TextView style={[styles.text, text.style]} numberOfLines={FOLDED_LINES}>
        {startOfText(text.text, trimCharacterCount)}
        {ApplicationLocalization.instance.ellipsisText}
      </TextView>
    );
  }

  override render() {
    const { model, delegate, style } = this.props;
    const { readMoreTitle } = ApplicationLocalization.instance;
    return (
      <View style={[styles.content, style]}>
        {this.renderText()}
        {!model.showFullText && (
          <TouchableView
            accessibilityLabel={readMoreTitle}
            onPress={() => delegate?.expandableTextOnPressReadMore?.(this)}
          >
            <TextView style={styles.link}>{readMoreTitle}</TextView>
          </TouchableView>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: ApplicationConstraints.constant.x8,
  },
  // However long a word is, it breaks at the edge.
  text: { maxWidth: '100%' },
  link: textStyle(colors.primaryDarker, fonts.semiBold, 15),
});

export namespace ExpandableText {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    expandableTextOnPressReadMore?(view: ExpandableText): void;
  }

  export class Model {
    text?: AttributedText;
    /** A text at least this long is folded. */
    maximumCharacterCount = 0;
    /** What a folded text shows of itself. */
    trimCharacterCount = 0;
    showFullText = false;
    viewInterface?: ExpandableText;

    updateWith(other: Model | undefined): void {
      copyFields(this, other, { viewInterface: this.viewInterface });
    }
  }
}
