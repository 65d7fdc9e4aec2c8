import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';

const separator = ComponentsStyle.instance.separatorCell();

export class CardListStyle {
  readonly flatList = StyleSheet.create({
    card: {
      marginTop: ApplicationConstraints.constant.x16,
      borderTopWidth: separator.height,
      borderBottomWidth: separator.height,
      borderColor: separator.color,
    },
  });
}
