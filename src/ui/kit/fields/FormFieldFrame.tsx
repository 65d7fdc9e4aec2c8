import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { NewsText } from '../text/NewsText';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

interface Props {
  look: {
    titleStyle: TextStyle;
    errorStyle: TextStyle;
    backgroundColor: string;
    normalBorderColor: string;
    errorBorderColor: string;
    borderWidth: number;
    borderRadius: number;
  };
  size: ViewStyle;
  title?: string;
  showTitle: boolean;
  error?: string;
  hasError: boolean;
  style?: StyleProp<ViewStyle>;
  /** What stands after the input, at the end of the box. */
  accessories: ReactNode;
  children: ReactNode;
}

/** The box of a form's text field: a small title over the input, and the error under the box. */
export function FormFieldFrame(props: Props) {
  const { look, size, title, showTitle, error, hasError, style, accessories, children } = props;
  return (
    <View style={style}>
      <View
        style={[
          styles.box,
          size,
          {
            backgroundColor: look.backgroundColor,
            borderColor: hasError ? look.errorBorderColor : look.normalBorderColor,
            borderWidth: look.borderWidth,
            borderRadius: look.borderRadius,
          },
        ]}
      >
        <View style={styles.texts}>
          {showTitle && <TextView style={look.titleStyle}>{title}</TextView>}
          {children}
        </View>
        {accessories}
      </View>
      {hasError && <NewsText style={[styles.error, look.errorStyle]}>{error}</NewsText>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
  },
  texts: { flex: 1, paddingVertical: constant.x3 },
  error: { marginTop: constant.x4 },
});
