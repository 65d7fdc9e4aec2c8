import { StyleSheet } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

/** A name at the start of the row and its value at the end. */
export class TitleValueView extends ModelView<TitleValueView, TitleValueView.Props> {
  private readonly style = ComponentsStyle.instance.titleValueView();

  override render() {
    const { model, delegate } = this.props;
    const { height, backgroundColor, titleStyle, valueStyle } = this.style;
    return (
      <TouchablePart
        isDisabled={model.isDisabled}
        onPress={() => delegate?.titleValueViewOnPressContainer?.(this)}
        style={[styles.row, { minHeight: height, backgroundColor }]}
      >
        <TextView style={[styles.text, titleStyle]}>{model.title}</TextView>
        <TextView style={[styles.text, styles.value, valueStyle]}>{model.value}</TextView>
      </TouchablePart>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ApplicationConstraints.constant.x16,
  },
  text: { flexShrink: 1 },
  value: { textAlign: 'right' },
});

export namespace TitleValueView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    titleValueViewOnPressContainer?(view: TitleValueView): void;
  }

  export class Model {
    isDisabled = true;
    viewInterface?: TitleValueView;

    constructor(
      public title: string | undefined,
      public value: string | undefined,
    ) {}
  }
}
