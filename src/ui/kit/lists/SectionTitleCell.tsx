import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

interface Props {
  title: string;
  style?: StyleProp<ViewStyle>;
}

export function SectionTitleCell({ title, style }: Props) {
  const { backgroundColor, titleStyle } = ComponentsStyle.instance.sectionTitleCell();
  return (
    <View style={[{ backgroundColor }, style]}>
      <TextView accessibilityRole="header" style={[styles.title, titleStyle]}>
        {title}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: ApplicationConstraints.constant.x16 },
});
