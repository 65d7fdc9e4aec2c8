import { View } from 'react-native';
import { ComponentsStyle } from '../styles/ComponentsStyle';

/** A hairline, between rows or inside a view. */
export function SeparatorCell() {
  const { height, color } = ComponentsStyle.instance.separatorCell();
  return <View style={{ height, backgroundColor: color }} />;
}
