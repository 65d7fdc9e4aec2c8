import { ActivityIndicator, StyleSheet } from 'react-native';
import { TouchableView } from '../base/TouchableView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { NewsText } from '../text/NewsText';
import { TextView } from '../text/TextView';

const style = ComponentsStyle.instance.flatList();

interface Props {
  model: {
    isLoading: boolean;
    noMoreItems?: boolean;
    noMoreItemsText?: string;
    hasError: boolean;
    errorText?: string;
    isErrorDisabled?: boolean;
  };
  onPressError(): void;
}

/** How far a list or a page has got: it loads, has ended or has failed. */
export function ListFooter({ model, onPressError }: Props) {
  if (model.isLoading) {
    return <ActivityIndicator color={style.activityIndicatorColor} style={styles.footer} />;
  }
  if (model.noMoreItems) {
    return (
      <TextView style={[styles.footer, styles.text, style.noMoreItemsStyle]}>
        {model.noMoreItemsText}
      </TextView>
    );
  }
  if (!model.hasError) return null;
  return (
    <TouchableView
      accessibilityLabel={model.errorText}
      disabled={model.isErrorDisabled}
      onPress={onPressError}
      style={styles.footer}
    >
      <NewsText style={[styles.text, style.errorStyle]}>{model.errorText}</NewsText>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  footer: { margin: ApplicationConstraints.constant.x8 },
  text: { textAlign: 'center' },
});
