import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ModelView } from '../base/ModelView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { AttributedText } from '../text/AttributedText';
import { LoadingButton } from './LoadingButton';

const { constant } = ApplicationConstraints;

/** A row of tabs. Its owner decides which one is selected. */
export class TabView extends ModelView<TabView, TabView.Props> {
  private readonly style = ComponentsStyle.instance.tabView();

  private renderTab(title: string, index: number) {
    const { model, onPressTab } = this.props;
    const isSelected = index === model.selectedAction;
    const titleStyle = isSelected ? this.style.selectedActionStyle : this.style.actionStyle;
    const button = fill(new LoadingButton.Model(), {
      title: new AttributedText(title, titleStyle),
      backgroundColor: this.style.actionBackgroundColor,
    });
    return (
      <Fragment key={index}>
        {index > 0 && (
          <View style={[styles.divider, { backgroundColor: this.style.separatorColor }]} />
        )}
        <LoadingButton
          model={button}
          accessibilityLabel={title}
          aria-selected={isSelected}
          onPress={() => onPressTab(index)}
          style={styles.action}
        />
      </Fragment>
    );
  }

  override render() {
    const { model } = this.props;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        {model.titles.length > 0 && (
          <View style={styles.row}>
            {model.titles.map((title, index) => this.renderTab(title, index))}
          </View>
        )}
        <View style={[styles.line, { backgroundColor: this.style.separatorColor }]} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: constant.x44 },
  action: { flex: 1 },
  divider: { width: constant.xHairline, marginVertical: constant.x12 },
  line: { height: constant.xHairline },
});

export namespace TabView {
  export interface Props {
    model: Model;
    onPressTab(index: number): void;
  }

  export class Model {
    viewInterface?: TabView;

    constructor(
      readonly titles: string[],
      readonly selectedAction: number,
    ) {}
  }
}
