import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { AttributedText } from '../text/AttributedText';
import { LoadingButton } from './LoadingButton';

const { constant } = ApplicationConstraints;

/** A row of tabs. Its owner decides which one is selected. */
export class TabView extends ModelView<TabView, TabView.Props> {
  private readonly style = ComponentsStyle.instance.tabView();

  private renderAction({ type, title }: TabView.Action, index: number) {
    const { model, delegate } = this.props;
    const isSelected = index === model.selectedAction;
    const button = new LoadingButton.Model();
    button.title = new AttributedText(
      title,
      isSelected ? this.style.selectedActionStyle : this.style.actionStyle,
    );
    button.backgroundColor = this.style.actionBackgroundColor;
    return (
      <Fragment key={index}>
        {index > 0 && (
          <View style={[styles.divider, { backgroundColor: this.style.separatorColor }]} />
        )}
        <LoadingButton
          model={button}
          accessibilityLabel={title}
          aria-selected={isSelected}
          onPress={() => delegate?.tabViewOnPressAction(this, index, type)}
          style={styles.action}
        />
      </Fragment>
    );
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={style}>
        <View style={{ backgroundColor: this.style.backgroundColor }}>
          {model.actions.length > 0 && (
            <View style={styles.row}>
              {model.actions.map((action, index) => this.renderAction(action, index))}
            </View>
          )}
          <View style={[styles.line, { backgroundColor: this.style.separatorColor }]} />
        </View>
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
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    tabViewOnPressAction(view: TabView, index: number, type: number): void;
  }

  export class Action {
    constructor(
      readonly type: number,
      readonly title: string,
    ) {}
  }

  export class Model {
    viewInterface?: TabView;

    constructor(
      public actions: Action[],
      public selectedAction: number,
    ) {}
  }
}
