import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { PictureView } from '@/ui/kit/images/PictureView';
import { SidewaysScroll } from '@/ui/kit/lists/SidewaysScroll';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { narrowOutlinedButton } from '@/ui/kit/styles/outlinedButton';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;

/** The strip above a map: what it shows, to be switched off or left, or what to do there. */
export class MapChipsView<Type extends string> extends ModelView<
  MapChipsView<Type>,
  MapChipsView.Props<Type>
> {
  private renderChip({ type, title, image, isSelected, isDisabled }: MapChipsView.Chip<Type>) {
    const color = isSelected ? colors.primaryDarker : colors.grayDarker;
    const fontSize = isSelected ? this.props.model.selectedFontSize : 13;
    const model = fill(new ImageTitleButton.Model(), {
      ...narrowOutlinedButton,
      title: new AttributedText(title, textStyle(color, fonts.bold, fontSize)),
      image: image ? new CompoundImage(image, 'center') : undefined,
      borderColor: color,
      borderStyle: isSelected ? 'solid' : 'dashed',
      isDisabled,
    });
    return (
      <ImageTitleButton
        key={type}
        model={model}
        aria-selected={isSelected}
        onPress={() => this.props.onPress(type)}
        style={styles.chip}
      />
    );
  }

  override render() {
    const { prompt, chips } = this.props.model;
    if (prompt) {
      return (
        <View style={[styles.strip, styles.prompt]}>
          <PictureView source={images.warningIcon} resizeMode="center" style={styles.promptIcon} />
          <TextView style={styles.promptText}>{prompt}</TextView>
        </View>
      );
    }
    if (chips.length === 0) return null;
    return (
      <View style={styles.strip}>
        <SidewaysScroll contentContainerStyle={styles.chips}>
          {chips.map((chip) => this.renderChip(chip))}
        </SidewaysScroll>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.white, paddingVertical: constant.x8 },
  chips: { gap: constant.x16, paddingHorizontal: constant.x16 },
  chip: { height: constant.x32 },
  prompt: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
  },
  promptIcon: { width: constant.x25, height: constant.x25 },
  promptText: { flex: 1, ...textStyle(colors.primaryDarker, fonts.medium, 15) },
});

export namespace MapChipsView {
  export interface Props<Type extends string> {
    model: Model<Type>;
    onPress(type: Type): void;
  }

  export interface Chip<Type extends string> {
    readonly type: Type;
    readonly title: string;
    readonly image?: ImageRequireSource;
    readonly isSelected: boolean;
    readonly isDisabled?: boolean;
  }

  export class Model<Type extends string> {
    /** Stands in place of the chips. */
    readonly prompt?: string;
    readonly chips: Chip<Type>[] = [];
    readonly selectedFontSize: number = 13;
    viewInterface?: MapChipsView<Type>;
  }
}
