import { StyleSheet, View } from 'react-native';
import { SwitchControl } from '@/platform/SwitchControl';
import { ModelView } from '../base/ModelView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

/** A title and a switch. The switch stays where its model says. */
export class TitleSwitchView extends ModelView<TitleSwitchView, TitleSwitchView.Props> {
  private readonly style = ComponentsStyle.instance.titleSwitchView();

  override render() {
    const { model, delegate } = this.props;
    return (
      <View
        style={[
          styles.row,
          { height: this.style.height, backgroundColor: this.style.backgroundColor },
        ]}
      >
        <TextView style={[styles.title, this.style.titleStyle]}>{model.title}</TextView>
        <SwitchControl
          accessibilityLabel={model.title}
          value={model.isEnabled}
          onValueChange={(value) => delegate?.titleSwitchViewOnValueChange(this, value)}
          thumbColor={this.style.switchThumbColor}
          ios_backgroundColor={this.style.disabledSwitchBackgroundColor}
          trackColor={{
            true: this.style.enabledSwitchBackgroundColor,
            false: this.style.disabledSwitchBackgroundColor,
          }}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ApplicationConstraints.constant.x16,
  },
  title: { flex: 1 },
});

export namespace TitleSwitchView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }
  export interface Delegate {
    titleSwitchViewOnValueChange(view: TitleSwitchView, value: boolean): void;
  }
  export class Model {
    isEnabled = false;
    viewInterface?: TitleSwitchView;

    constructor(public title: string) {}
  }
}
