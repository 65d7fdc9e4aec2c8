import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';

/** A spinner, shown while its model says so. */
export class ActivityIndicatorView extends ModelView<
  ActivityIndicatorView,
  ActivityIndicatorView.Props
> {
  override render() {
    const { model, style } = this.props;
    if (!model.isLoading) return null;
    return (
      <View style={style}>
        <ActivityIndicator color={model.color} />
      </View>
    );
  }
}

export namespace ActivityIndicatorView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    isLoading = false;
    color?: string;
    viewInterface?: ActivityIndicatorView;
  }
}
