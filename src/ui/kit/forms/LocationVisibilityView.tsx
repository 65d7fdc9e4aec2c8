import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '../base/ModelView';
import { TouchableView } from '../base/TouchableView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** The choice whether others see the exact place. */
export class LocationVisibilityView extends ModelView<
  LocationVisibilityView,
  LocationVisibilityView.Props
> {
  private readonly style = ComponentsStyle.instance.locationVisibilityView();

  private renderAction(action: LocationVisibilityView.Action) {
    const { title, image, isSelected, isDisabled, type } = action;
    const checkmark = isSelected
      ? this.style.selectedCheckmarkImage
      : this.style.unselectedCheckmarkImage;
    return (
      <TouchableView
        accessibilityRole="radio"
        aria-checked={isSelected}
        accessibilityLabel={title}
        disabled={isDisabled}
        onPress={() => this.props.delegate?.locationVisibilityViewOnPressAction(this, type)}
        style={[
          styles.action,
          { height: this.style.actionHeight, backgroundColor: this.style.backgroundColor },
        ]}
      >
        <PictureView
          source={image}
          resizeMode="center"
          style={{ width: this.style.imageWidth, height: this.style.imageHeight }}
        />
        <TextView
          style={[styles.title, isDisabled ? this.style.disabledTitleStyle : this.style.titleStyle]}
        >
          {title}
        </TextView>
        <PictureView
          source={checkmark}
          resizeMode="contain"
          style={{ width: this.style.checkmarkSize, height: this.style.checkmarkSize }}
        />
      </TouchableView>
    );
  }

  override render() {
    const { model } = this.props;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        {this.renderAction(model.reveal)}
        {this.renderAction(model.hide)}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    marginHorizontal: constant.x16,
  },
  title: { flex: 1 },
});

export namespace LocationVisibilityView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    locationVisibilityViewOnPressAction(view: LocationVisibilityView, type: Action.Type): void;
  }

  export class Action {
    image?: ImageRequireSource;
    title?: string;
    isSelected = false;
    isDisabled = false;

    constructor(readonly type: Action.Type) {}
  }

  export namespace Action {
    export enum Type {
      reveal,
      hide,
    }
  }

  export class Model {
    reveal = new Action(Action.Type.reveal);
    hide = new Action(Action.Type.hide);
    viewInterface?: LocationVisibilityView;

    constructor() {
      const style = ComponentsStyle.instance.locationVisibilityView();
      const texts = ApplicationLocalization.instance;
      this.reveal.image = style.revealImage;
      this.reveal.title = texts.revealLocationActionTitle;
      this.hide.image = style.hideImage;
      this.hide.title = texts.hideLocationActionTitle;
    }
  }
}
