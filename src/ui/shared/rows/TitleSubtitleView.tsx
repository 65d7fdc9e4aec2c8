/*
 * Draws a title centred above a subtitle, all of it pressable. Both texts come ready from the
 * model and may be undefined, which leaves their TextView in place without content.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

/** A count over what is counted. */
export class TitleSubtitleView extends ModelView<TitleSubtitleView, TitleSubtitleView.Props> {
  private readonly style = ComponentsStyle.instance.titleSubtitleView();

  override render() {
    // The caller's style stands last in the list below, so it can replace even the shared
    // background.
    const { model, style, onPressContainer } = this.props;
    const { backgroundColor, titleStyle, subtitleStyle } = this.style;
    return (
      <TouchableView onPress={onPressContainer} style={[styles.column, { backgroundColor }, style]}>
        <TextView style={[styles.text, titleStyle]}>{model.title}</TextView>
        <TextView style={[styles.text, subtitleStyle]}>{model.subtitle}</TextView>
      </TouchableView>
    );
  }
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  text: { textAlign: 'center' },
});

export namespace TitleSubtitleView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    onPressContainer?(): void;
  }

  export class Model {
    viewInterface?: TitleSubtitleView;

    /**
     * Both texts can be assigned later; render reads them from the model each time, so a new text
     * shows with the next render.
     */
    constructor(
      public title: string | undefined,
      public subtitle: string | undefined,
    ) {}
  }
}
