import { PureComponent } from 'react';
import { View } from 'react-native';
import { ComponentsStyle } from '../styles/ComponentsStyle';

/** A hairline, between rows or inside a view. */
export class SeparatorCell extends PureComponent<SeparatorCell.Props> {
  private readonly style = ComponentsStyle.instance.separatorCell();

  override render() {
    return <View style={{ height: this.style.height, backgroundColor: this.style.color }} />;
  }
}

export namespace SeparatorCell {
  export interface Props {
    model: Model;
  }
  export class Model {}
}
