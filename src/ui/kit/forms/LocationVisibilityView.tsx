import { PureComponent } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '../base/TouchableView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

interface Props {
  isLocationVisible: boolean;
  isDisabled?: boolean;
  onChange(isLocationVisible: boolean): void;
}

/** The choice whether others see the exact place. */
export class LocationVisibilityView extends PureComponent<Props> {
  private readonly style = ComponentsStyle.instance.locationVisibilityView();

  private renderOption(title: string, image: ImageRequireSource, isVisible: boolean) {
    const { isLocationVisible, isDisabled = false, onChange } = this.props;
    const { style } = this;
    const isSelected = isVisible === isLocationVisible;
    return (
      <TouchableView
        accessibilityRole="radio"
        aria-checked={isSelected}
        accessibilityLabel={title}
        disabled={isDisabled}
        onPress={() => onChange(isVisible)}
        style={[styles.option, { height: style.actionHeight }]}
      >
        <PictureView
          source={image}
          resizeMode="center"
          style={{ width: style.imageWidth, height: style.imageHeight }}
        />
        <TextView style={[styles.title, isDisabled ? style.disabledTitleStyle : style.titleStyle]}>
          {title}
        </TextView>
        <PictureView
          source={isSelected ? style.selectedCheckmarkImage : style.unselectedCheckmarkImage}
          resizeMode="contain"
          style={{ width: style.checkmarkSize, height: style.checkmarkSize }}
        />
      </TouchableView>
    );
  }

  override render() {
    const { backgroundColor, revealImage, hideImage } = this.style;
    const { revealLocationActionTitle, hideLocationActionTitle } = ApplicationLocalization.instance;
    return (
      <View style={{ backgroundColor }}>
        {this.renderOption(revealLocationActionTitle, revealImage, true)}
        {this.renderOption(hideLocationActionTitle, hideImage, false)}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    marginHorizontal: constant.x16,
  },
  title: { flex: 1 },
});
