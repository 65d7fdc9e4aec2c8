import type { StyleProp, ViewStyle } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { BannerView } from '@/ui/shared/cards/BannerView';
import { FeedStyle } from './FeedStyle';

/** Says that there is something new at the top of the list. Without a text there isn't. */
export class FeedUpdatesBannerView extends ModelView<
  FeedUpdatesBannerView,
  FeedUpdatesBannerView.Props
> {
  override render() {
    const { model, onPress, style } = this.props;
    if (!model.text) return null;
    const { backgroundColor } = FeedStyle.instance.updatesBannerView;
    return (
      <BannerView
        text={model.text}
        backgroundColor={backgroundColor}
        onPress={onPress}
        style={style}
      />
    );
  }
}

export namespace FeedUpdatesBannerView {
  export interface Props {
    model: Model;
    onPress(): void;
    style?: StyleProp<ViewStyle>;
  }
  export class Model {
    readonly text?: string;
    viewInterface?: FeedUpdatesBannerView;
  }
}
