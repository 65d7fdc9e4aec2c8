import { StyleSheet, View } from 'react-native';
import { SwitchControl } from '@/platform/views/SwitchControl';
import { ModelView } from '../base/ModelView';
import { ActivityIndicatorView } from '../images/ActivityIndicatorView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A title and a switch. The switch stays where its model says. */
export class TitleSwitchView extends ModelView<TitleSwitchView, TitleSwitchView.Props> {
  private readonly style = ComponentsStyle.instance.titleSwitchView();

  private renderSwitch() {
    const { model, delegate } = this.props;
    const { title, isEnabled, isLoading } = model;
    const { disabledSwitchBackgroundColor, activityIndicatorColor: color } = this.style;
    const indicator = Object.assign(new ActivityIndicatorView.Model(), { isLoading, color });
    return (
      <View>
        <SwitchControl
          accessibilityLabel={title}
          disabled={isLoading}
          value={isEnabled}
          onValueChange={(value) => delegate?.titleSwitchViewOnValueChange(this, value)}
          thumbColor={this.style.switchThumbColor}
          ios_backgroundColor={disabledSwitchBackgroundColor}
          trackColor={{
            true: this.style.enabledSwitchBackgroundColor,
            false: disabledSwitchBackgroundColor,
          }}
          style={isLoading && styles.hidden}
        />
        <ActivityIndicatorView model={indicator} style={styles.indicator} />
      </View>
    );
  }

  override render() {
    const { title, subtitle } = this.props.model;
    const { height: minHeight, backgroundColor, titleStyle, subtitleStyle } = this.style;
    return (
      <View style={[styles.row, { minHeight, backgroundColor }]}>
        <View style={styles.texts}>
          <TextView style={titleStyle}>{title}</TextView>
          {subtitle !== undefined && <TextView style={subtitleStyle}>{subtitle}</TextView>}
        </View>
        {this.renderSwitch()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: constant.x16 },
  texts: { flex: 1, gap: constant.x4, paddingVertical: constant.x8 },
  /** Its room stays, so that the texts do, too. */
  hidden: { opacity: 0 },
  indicator: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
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
    /** What it does, where the title doesn't say it all. */
    subtitle?: string;
    isEnabled = false;
    isLoading = false;
    viewInterface?: TitleSwitchView;

    constructor(public title: string) {}
  }
}
