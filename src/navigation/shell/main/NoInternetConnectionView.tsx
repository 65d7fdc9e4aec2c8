import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { NewsText } from '@/ui/kit/text/NewsText';

const { constant } = ApplicationConstraints;

/** A strip above the tabs while the Internet is out of reach. */
export class NoInternetConnectionView extends ModelView<
  NoInternetConnectionView,
  NoInternetConnectionView.Props
> {
  private readonly style = ComponentsStyle.instance.noInternetConnectionView();

  override render() {
    if (!this.props.model.show) return null;
    return (
      <View style={[styles.strip, { backgroundColor: this.style.backgroundColor }]}>
        <NewsText style={this.style.textStyle}>
          {ApplicationLocalization.instance.noInternetConnectionTitle}
        </NewsText>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: constant.x16, paddingVertical: constant.x8 },
});

export namespace NoInternetConnectionView {
  export interface Props {
    model: Model;
  }
  export class Model {
    readonly show: boolean = false;
    viewInterface?: NoInternetConnectionView;
  }
}
