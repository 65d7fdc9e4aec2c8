import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

export class SectionTitleCell extends ModelCell<SectionTitleCell, SectionTitleCell.Props> {
  private readonly style = ComponentsStyle.instance.sectionTitleCell();

  override render() {
    const { model, style } = this.props;
    return (
      <View style={style}>
        <View style={{ backgroundColor: this.style.backgroundColor }}>
          <TextView accessibilityRole="header" style={[styles.title, this.style.titleStyle]}>
            {model.title}
          </TextView>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  title: { marginHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace SectionTitleCell {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    title?: string;
    cellInterface?: SectionTitleCell;
  }
}
