import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { NewsText } from '../text/NewsText';

/** Stands where a list without items would be. */
export function EmptyListText({ children }: { children: string }) {
  return (
    <NewsText style={[styles.text, ComponentsStyle.instance.flatList().noMoreItemsStyle]}>
      {children}
    </NewsText>
  );
}

const styles = StyleSheet.create({
  text: { margin: ApplicationConstraints.constant.x8, textAlign: 'center' },
});
