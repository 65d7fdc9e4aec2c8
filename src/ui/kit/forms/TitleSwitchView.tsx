import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SwitchControl } from '@/platform/views/SwitchControl';
import { ModelView } from '../base/ModelView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A title and a switch. The switch stays where its model says. */
export class TitleSwitchView extends ModelView<TitleSwitchView, TitleSwitchView.Props> {
  private readonly style = ComponentsStyle.instance.titleSwitchView();

  private renderSwitch() {
    const { model, onValueChange } = this.props;
    const { title, subtitle, isEnabled, isLoading } = model;
    const { disabledSwitchBackgroundColor } = this.style;
    return (
      <View>
        <SwitchControl
          accessibilityLabel={title}
          accessibilityHint={subtitle}
          disabled={isLoading}
          value={isEnabled}
          onValueChange={onValueChange}
          thumbColor={this.style.switchThumbColor}
          ios_backgroundColor={disabledSwitchBackgroundColor}
          trackColor={{
            true: this.style.enabledSwitchBackgroundColor,
            false: disabledSwitchBackgroundColor,
          }}
          style={isLoading && styles.hidden}
        />
        {isLoading && (
          <ActivityIndicator
            color={this.style.activityIndicatorColor}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    );
  }

  override render() {
    const { title, subtitle } = this.props.model;
    const { height: minHeight, backgroundColor, titleStyle, subtitleStyle } = this.style;
    return (
      <View style={[styles.row, { minHeight, backgroundColor }]}>
        <View aria-hidden style={styles.texts}>
          <TextView style={titleStyle}>{title}</TextView>
          {subtitle !== undefined && <TextView style={subtitleStyle}>{subtitle}</TextView>}
        </View>
        {this.renderSwitch()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x16,
    paddingHorizontal: constant.x16,
  },
  texts: { flex: 1, gap: constant.x4, paddingVertical: constant.x8 },
  /** Its room stays, so that the texts do, too. */
  hidden: { opacity: 0 },
});

export namespace TitleSwitchView {
  export interface Props {
    model: Model;
    onValueChange?(value: boolean): void;
  }
  export class Model {
    /** What it does, where the title doesn't say it all. */
    readonly subtitle?: string;
    readonly isEnabled: boolean = false;
    readonly isLoading: boolean = false;
    viewInterface?: TitleSwitchView;

    constructor(readonly title: string) {}
  }
}
