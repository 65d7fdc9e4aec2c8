import type { StyleProp, ViewStyle } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { BannerView } from '@/ui/shared/cards/BannerView';

/** Says that there is something new at the top of the list. Without a text there isn't. */
export class FeedUpdatesBannerView extends ModelView<
  FeedUpdatesBannerView,
  FeedUpdatesBannerView.Props
> {
  override render() {
    const { model, onPress, style } = this.props;
    if (!model.text) return null;
    const banner = Object.assign(new BannerView.Model(), {
      text: model.text,
      backgroundColor: ApplicationStyle.colors.primaryDarker,
    });
    return <BannerView model={banner} onPressContainer={onPress} style={style} />;
  }
}

export namespace FeedUpdatesBannerView {
  export interface Props {
    model: Model;
    onPress(): void;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    text?: string;
    viewInterface?: FeedUpdatesBannerView;
  }
}
