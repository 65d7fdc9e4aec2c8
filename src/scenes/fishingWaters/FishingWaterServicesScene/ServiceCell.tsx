/*
 * Draws one service: its name, its description and a banner with the price. The texts arrive
 * finished in the model, while colours and fonts come from the shared component styles and the
 * spacing from the sheet below.
 */
import { StyleSheet, View } from 'react-native';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { BannerView } from '@/ui/shared/cards/BannerView';

const { constant } = ApplicationConstraints;

/** What a fishing water offers, and for how much. */
export class ServiceCell extends ModelCell<ServiceCell, ServiceCell.Props> {
  private readonly style = ComponentsStyle.instance.serviceCell();

  /**
   * The row is one accessible element, so a screen reader takes name, description and price
   * together instead of stopping at each.
   */
  override render() {
    const { model } = this.props;
    return (
      <View accessible style={[styles.row, { backgroundColor: this.style.backgroundColor }]}>
        <TextView style={this.style.nameStyle}>{model.name}</TextView>
        <TextView style={[styles.description, this.style.descriptionStyle]}>
          {model.description}
        </TextView>
        <BannerView
          text={model.price}
          backgroundColor={this.style.priceBackgroundColor}
          style={styles.price}
        />
      </View>
    );
  }
}

/**
 * Children of a column stretch to its full width by default; `flex-start` keeps the price banner
 * as wide as its content.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: constant.x16, paddingVertical: constant.x8 },
  description: { marginTop: constant.x4, marginBottom: constant.x8 },
  price: { alignSelf: 'flex-start' },
});

export namespace ServiceCell {
  export interface Props {
    model: Model;
  }

  // All fields are optional because the model is created empty and filled afterwards, so a text
  // may be undefined when the cell draws it.
  export class Model extends CellModel<ServiceCell> {
    readonly id?: string;
    readonly name?: string;
    readonly description?: string;
    /** With its currency. */
    readonly price?: string;
  }
}
