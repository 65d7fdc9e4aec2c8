import type { ReactNode } from 'react';
import { Animated, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { hasNativeAnimations } from '@/platform/animations';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const style = FeedStyle.instance.navigationView;

const HEIGHT = style.viewHeight;
const DURATION = 300;

/** The bar above the feed. Hidden, it has slid away upwards, and all that is below it with it. */
export class FeedNavigationView extends ModelView<FeedNavigationView, FeedNavigationView.Props> {
  /** The content keeps its size while it moves: a long list is not laid out anew. */
  static readonly height = HEIGHT;

  private readonly logo = new LogoImageView.Model(style.logoImageStyle);
  private readonly offset = new Animated.Value(this.props.model.isVisible ? 0 : -HEIGHT);

  show() {
    this.slide(true);
  }

  hide() {
    this.slide(false);
  }

  private slide(isVisible: boolean) {
    const { model } = this.props;
    if (model.isVisible === isVisible) return;
    model.isVisible = isVisible;
    this.reload();
    Animated.timing(this.offset, {
      toValue: isVisible ? 0 : -HEIGHT,
      duration: DURATION,
      useNativeDriver: hasNativeAnimations,
    }).start();
  }

  private renderBar() {
    const { model, delegate } = this.props;
    const { feedAccessibilityLabel, bestCatchesAccessibilityLabel, activeUsersAccessibilityLabel } =
      ApplicationLocalization.instance;
    return (
      <View aria-hidden={!model.isVisible} style={styles.bar}>
        <BarButton
          image={style.bestCatchesImage}
          accessibilityLabel={bestCatchesAccessibilityLabel}
          onPress={() => delegate.feedNavigationViewOnPressBestCatchesButton()}
        />
        <TouchableView
          accessibilityLabel={feedAccessibilityLabel}
          onPress={() => delegate.feedNavigationViewOnPressLogoImage()}
          style={styles.logo}
        >
          <LogoImageView model={this.logo} />
        </TouchableView>
        <BarButton
          image={style.activeUsersImage}
          accessibilityLabel={activeUsersAccessibilityLabel}
          onPress={() => delegate.feedNavigationViewOnPressActiveUsersButton()}
        />
      </View>
    );
  }

  override render() {
    return (
      <View style={styles.frame}>
        <Animated.View style={[styles.content, { transform: [{ translateY: this.offset }] }]}>
          {this.renderBar()}
          {this.props.children}
        </Animated.View>
      </View>
    );
  }
}

interface BarButtonProps {
  image: ImageRequireSource;
  accessibilityLabel: string;
  onPress(): void;
}

function BarButton({ image, ...button }: BarButtonProps) {
  return (
    <TouchableView {...button} style={styles.button}>
      <PictureView source={image} resizeMode="center" style={styles.icon} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, marginBottom: -HEIGHT },
  bar: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: constant.x8,
    backgroundColor: style.backgroundColor,
    borderBottomWidth: constant.xHairline,
    borderColor: style.separatorColor,
  },
  button: {
    width: constant.x48,
    height: constant.x48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: constant.x32, height: constant.x32 },
  logo: { flex: 1, alignItems: 'center' },
});

export namespace FeedNavigationView {
  export interface Props {
    model: Model;
    delegate: Delegate;
    children: ReactNode;
  }
  export interface Delegate {
    feedNavigationViewOnPressBestCatchesButton(): void;
    feedNavigationViewOnPressLogoImage(): void;
    feedNavigationViewOnPressActiveUsersButton(): void;
  }
  export class Model {
    isVisible = true;
    viewInterface?: FeedNavigationView;
  }
}
