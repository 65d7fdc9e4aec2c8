import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

/** Stands where a list without items would be. */
export function EmptyListText({ children }: { children: string }) {
  return (
    <TextView style={[styles.text, ComponentsStyle.instance.flatList().noMoreItemsStyle]}>
      {children}
    </TextView>
  );
}

const styles = StyleSheet.create({
  text: { margin: ApplicationConstraints.constant.x8, textAlign: 'center' },
});
