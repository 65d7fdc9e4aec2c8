import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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

  private price(): BannerView.Model {
    return Object.assign(new BannerView.Model(), {
      isDisabled: true,
      text: this.props.model.price,
      backgroundColor: this.style.priceBackgroundColor,
    });
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View accessible style={[styles.row, { backgroundColor: this.style.backgroundColor }, style]}>
        <TextView style={this.style.nameStyle}>{model.name}</TextView>
        <TextView style={[styles.description, this.style.descriptionStyle]}>
          {model.description}
        </TextView>
        <BannerView model={this.price()} style={styles.price} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: constant.x16, paddingVertical: constant.x8 },
  description: { marginTop: constant.x4, marginBottom: constant.x8 },
  price: { alignSelf: 'flex-start' },
});

export namespace ServiceCell {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }

  export class Model extends CellModel<ServiceCell> {
    id?: string;
    name?: string;
    description?: string;
    /** With its currency. */
    price?: string;
  }
}
