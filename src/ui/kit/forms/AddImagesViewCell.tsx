import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import type { FallbackImage } from '../images/FallbackImage';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { AddImagesView } from './AddImagesView';

export class AddImagesViewCell
  extends ModelCell<AddImagesViewCell, AddImagesViewCell.Props>
  implements AddImagesView.Delegate
{
  addImagesViewOnPressContainer(_: AddImagesView, index: number, image?: FallbackImage): void {
    this.props.delegate?.addImagesViewCellOnPressContainer(this, index, image);
  }

  addImagesViewOnPressDelete(_: AddImagesView, index: number, image: FallbackImage): void {
    this.props.delegate?.addImagesViewCellOnPressDelete(this, index, image);
  }

  override render() {
    const { model, style } = this.props;
    const backgroundColor = model.backgroundColor ?? ApplicationStyle.colors.white;
    return (
      <View style={[styles.row, { backgroundColor }, style]}>
        <AddImagesView model={model.images} delegate={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace AddImagesViewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    addImagesViewCellOnPressContainer(
      cell: AddImagesViewCell,
      index: number,
      image?: FallbackImage,
    ): void;
    addImagesViewCellOnPressDelete(
      cell: AddImagesViewCell,
      index: number,
      image: FallbackImage,
    ): void;
  }

  export class Model {
    cellInterface?: AddImagesViewCell;

    constructor(
      public images: AddImagesView.Model,
      public type?: number,
      public backgroundColor?: string,
    ) {}
  }
}
