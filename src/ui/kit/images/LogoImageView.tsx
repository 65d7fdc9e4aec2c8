import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { PictureView } from './PictureView';

interface Props {
  logo: ComponentsStyle.LogoImageView.Style;
  style?: StyleProp<ViewStyle>;
}

export function LogoImageView({ logo, style }: Props) {
  const size = { width: logo.width(), height: logo.height() };
  const { backgroundColor } = ComponentsStyle.instance.logoImageView();
  return (
    <View style={style}>
      <PictureView source={logo.image()} resizeMode="contain" style={[size, { backgroundColor }]} />
    </View>
  );
}
