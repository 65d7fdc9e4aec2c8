import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { PictureView } from './PictureView';

export class LogoImageView extends ModelView<LogoImageView, LogoImageView.Props> {
  private readonly style = ComponentsStyle.instance.logoImageView();

  override render() {
    const { model, style } = this.props;
    const size = { width: model.style.width(), height: model.style.height() };
    return (
      <View style={style}>
        <View style={[size, { backgroundColor: this.style.backgroundColor }]}>
          <PictureView source={model.style.image()} resizeMode="contain" style={size} />
        </View>
      </View>
    );
  }
}

export namespace LogoImageView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    viewInterface?: LogoImageView;

    constructor(public style: ComponentsStyle.LogoImageView.Style) {}
  }
}
