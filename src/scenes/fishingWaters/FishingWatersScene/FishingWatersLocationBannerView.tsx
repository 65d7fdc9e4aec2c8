import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersStyle } from './FishingWatersStyle';

const { constant } = ApplicationConstraints;
const style = FishingWatersStyle.instance.locationBannerView;

/** Says why no water is close, and leads to where that can be changed. */
export class FishingWatersLocationBannerView extends ModelView<
  FishingWatersLocationBannerView,
  FishingWatersLocationBannerView.Props
> {
  override render() {
    const { model, onPressButton } = this.props;
    if (!model.isVisible) return null;
    const { locationBannerTitle, locationBannerSubtitle } = FishingWatersLocalization.instance;
    const { settingsTitle } = ApplicationLocalization.instance;
    const button = Object.assign(new LoadingButton.Model(), style.button, {
      title: new AttributedText(settingsTitle, style.buttonTitleStyle),
    });
    return (
      <View style={styles.banner}>
        <PictureView source={style.image} resizeMode="contain" style={styles.image} />
        <View style={styles.texts}>
          <TextView style={style.titleStyle}>{locationBannerTitle}</TextView>
          <TextView style={style.subtitleStyle}>{locationBannerSubtitle}</TextView>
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
    marginTop: constant.x16,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
    backgroundColor: style.backgroundColor,
    borderTopWidth: constant.xHairline,
    borderBottomWidth: constant.xHairline,
    borderColor: style.separatorColor,
  },
  image: { width: constant.x32, height: constant.x32 },
  texts: { flex: 1, gap: constant.x2 },
  button: { height: constant.x32 },
});

export namespace FishingWatersLocationBannerView {
  export interface Props {
    model: Model;
    onPressButton(): void;
  }

  export class Model {
    isVisible = false;
    viewInterface?: FishingWatersLocationBannerView;
  }
}
