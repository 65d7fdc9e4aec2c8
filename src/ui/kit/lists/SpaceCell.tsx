import { PureComponent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A gap between the rows of a list. */
export class SpaceCell extends PureComponent<SpaceCell.Props> {
  override render() {
    const { model, style } = this.props;
    return (
      <View style={[style, { height: model.height, backgroundColor: model.backgroundColor }]} />
    );
  }
}

export namespace SpaceCell {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    constructor(
      readonly height: number,
      readonly backgroundColor?: string,
    ) {}
  }
}
