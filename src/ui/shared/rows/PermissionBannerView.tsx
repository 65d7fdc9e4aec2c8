/*
 * Draws a banner with an image, a title above a subtitle and a button, or nothing while the model
 * isn't visible. The texts come from the model, the button's title from the localization and the
 * looks from the shared style. A press goes straight to onPressButton; the banner itself neither
 * opens anything nor hides.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** Says what is missing without a permission, and leads to where that can be changed. */
export class PermissionBannerView extends ModelView<
  PermissionBannerView,
  PermissionBannerView.Props
> {
  private readonly style = ComponentsStyle.instance.permissionBannerView();

  override render() {
    const { model, onPressButton, style } = this.props;
    // Comes before the button's model is built, so a hidden banner doesn't make one for nothing.
    if (!model.isVisible) return null;
    const { backgroundColor, separatorColor, image, titleStyle, subtitleStyle } = this.style;
    const { settingsTitle } = ApplicationLocalization.instance;
    // The title follows the spread and so wins over one in the style. The model is made anew in
    // each visible render and takes the settingsTitle of that moment.
    const button = fill(new LoadingButton.Model(), {
      ...this.style.button,
      title: new AttributedText(settingsTitle, this.style.buttonTitleStyle),
    });
    // The caller's style comes last and can override the banner's own layout and colours.
    return (
      <View style={[styles.banner, { backgroundColor, borderColor: separatorColor }, style]}>
        <PictureView source={image} resizeMode="contain" style={styles.image} />
        <View style={styles.texts}>
          <TextView style={titleStyle}>{model.title}</TextView>
          <TextView style={subtitleStyle}>{model.subtitle}</TextView>
        </View>
        <LoadingButton model={button} onPress={onPressButton} style={styles.button} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
    borderBottomWidth: constant.xHairline,
  },
  image: { width: constant.x32, height: constant.x32 },
  texts: { flex: 1, gap: constant.x2 },
  button: { height: constant.x32 },
});

export namespace PermissionBannerView {
  export interface Props {
    model: Model;
    onPressButton(): void;
    style?: StyleProp<ViewStyle>;
  }

  export class Model {
    /**
     * Hidden by default: the constructor takes the texts alone, so a model fresh from it shows no
     * banner until isVisible is filled in as true.
     */
    readonly isVisible: boolean = false;
    viewInterface?: PermissionBannerView;

    constructor(
      readonly title: string,
      readonly subtitle: string,
    ) {}
  }
}
