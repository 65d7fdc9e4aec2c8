import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { startOfText } from '@/core/helpers/startOfText';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '@/ui/kit/base/reach';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

const FOLDED_LINES = 2;

interface Props {
  model: ExpandableText.Model;
  onPressReadMore(): void;
  style?: StyleProp<ViewStyle>;
}

/** A text that shows its beginning until its owner unfolds it. */
export function ExpandableText({ model, onPressReadMore, style }: Props) {
  const { text, limits, showFullText } = model;
  const { ellipsisText, readMoreTitle } = ApplicationLocalization.instance;
  return (
    <View style={[styles.content, style]}>
      <TextView
        style={[styles.text, model.style]}
        numberOfLines={showFullText ? undefined : FOLDED_LINES}
      >
        {showFullText ? text : startOfText(text, limits.trimDescription) + ellipsisText}
      </TextView>
      {!showFullText && (
        <TouchableView
          accessibilityLabel={readMoreTitle}
          onPress={onPressReadMore}
          style={styles.linkReach}
        >
          <TextView style={styles.link}>{readMoreTitle}</TextView>
        </TouchableView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: constant.x8,
  },
  // However long a word is, it breaks at the edge.
  text: { maxWidth: '100%' },
  link: textStyle(colors.primaryDarker, fonts.semiBold, 15),
  linkReach: reach({ top: constant.x16, bottom: constant.x8, horizontal: constant.x16 }),
});

export namespace ExpandableText {
  export interface Limits {
    /** A longer text is folded. */
    maximumDescription: number;
    /** What a folded text shows of itself. */
    trimDescription: number;
  }

  export class Model {
    readonly showFullText: boolean;

    constructor(
      readonly text: string,
      readonly style: TextStyle,
      readonly limits: Limits,
      isUnfolded: boolean,
    ) {
      this.showFullText = isUnfolded || text.length <= limits.maximumDescription;
    }
  }
}
