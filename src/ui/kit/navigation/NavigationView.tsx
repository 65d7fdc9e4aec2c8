import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '../base/ModelView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';
import { BarButton } from './BarButton';

const { constant } = ApplicationConstraints;

/** The bar at the top of a screen. */
export class NavigationView extends ModelView<NavigationView, NavigationView.Props> {
  private readonly style = ComponentsStyle.instance.navigationView();

  override render() {
    const { model, onPressBack, onPressTrailing } = this.props;
    return (
      <View>
        <View
          style={[
            styles.bar,
            { height: this.style.viewHeight, backgroundColor: this.style.backgroundColor },
          ]}
        >
          <BarButton
            isShown={model.showBackButton}
            image={this.style.backButtonImage}
            accessibilityLabel={ApplicationLocalization.instance.backAccessibilityLabel}
            onPress={() => onPressBack?.()}
          />
          <View style={styles.title}>
            {model.showBadge && (
              <PictureView
                source={this.style.badgeImage}
                resizeMode="contain"
                style={styles.badge}
              />
            )}
            <TextView
              accessibilityRole="header"
              numberOfLines={2}
              style={[styles.text, this.style.titleStyle]}
            >
              {model.title}
            </TextView>
          </View>
          <BarButton
            isShown={model.showTrailingButton}
            image={model.trailingButtonImage}
            imageTintColor={model.trailingButtonImageTintColor}
            accessibilityLabel={model.trailingButtonAccessibilityLabel}
            onPress={() => onPressTrailing?.()}
          />
        </View>
        {model.showSeparator && (
          <View
            style={{ height: constant.xHairline, backgroundColor: this.style.separatorColor }}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: constant.x8 },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: constant.x4,
  },
  badge: { width: constant.x16, height: constant.x16 },
  text: { flexShrink: 1, paddingHorizontal: constant.x4 },
});

export namespace NavigationView {
  export interface Props {
    model: Model;
    onPressBack?(): void;
    onPressTrailing?(): void;
  }
  export class Model {
    readonly title?: string;
    /** Before the title: somebody answers for what the page says. */
    readonly showBadge: boolean = false;
    readonly showBackButton: boolean = true;
    readonly showSeparator: boolean = true;
    readonly showTrailingButton: boolean = false;
    readonly trailingButtonImage?: ImageRequireSource;
    readonly trailingButtonImageTintColor?: string;
    readonly trailingButtonAccessibilityLabel =
      ApplicationLocalization.instance.moreAccessibilityLabel;
    viewInterface?: NavigationView;
  }
}
