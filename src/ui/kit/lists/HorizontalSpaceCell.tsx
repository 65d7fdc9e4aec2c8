import { PureComponent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A gap between the items of a horizontal list. */
export class HorizontalSpaceCell extends PureComponent<HorizontalSpaceCell.Props> {
  override render() {
    const { model, style } = this.props;
    return <View style={[style, { width: model.width }]} />;
  }
}

export namespace HorizontalSpaceCell {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    constructor(readonly width = 0) {}
  }
}
