import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { commaSeparated } from '@/core/helpers/commaSeparated';
import { ModelCell } from '../base/ModelCell';
import { TouchableView } from '../base/TouchableView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import type { AttributedText } from '../text/AttributedText';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A row of text that leads somewhere. */
export class TextDisclosureCell<Type = number> extends ModelCell<
  TextDisclosureCell<Type>,
  TextDisclosureCell.Props<Type>
> {
  private readonly style = ComponentsStyle.instance.textDisclosureCell();

  private renderEnd() {
    const { isLoading } = this.props.model;
    const { activityIndicatorColor, disclosureImage } = this.style;
    if (isLoading) return <ActivityIndicator color={activityIndicatorColor} />;
    return <PictureView source={disclosureImage} resizeMode="center" style={styles.disclosure} />;
  }

  override render() {
    const { model, onPress } = this.props;
    const { textStyle, destructiveTextStyle } = this.style;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        <TouchableView
          accessibilityLabel={commaSeparated(model.text, model.value?.text)}
          aria-busy={model.isLoading}
          onPress={() => onPress?.(model.type)}
          style={styles.row}
        >
          <TextView style={[styles.text, model.isDestructive ? destructiveTextStyle : textStyle]}>
            {model.text}
          </TextView>
          {model.value?.textElement()}
          {this.renderEnd()}
        </TouchableView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x16,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
    minHeight: constant.x44,
  },
  text: { flex: 1 },
  disclosure: { width: constant.x16, height: constant.x16 },
});

export namespace TextDisclosureCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    onPress?(type: Type): void;
  }
  export class Model<Type = number> {
    /** What it leads to, in short. */
    readonly value?: AttributedText;
    /** Whether something is lost for good there. */
    readonly isDestructive: boolean = false;
    readonly isLoading: boolean = false;
    cellInterface?: TextDisclosureCell<Type>;

    constructor(
      readonly text: string | undefined,
      readonly type: Type,
    ) {}
  }
}
