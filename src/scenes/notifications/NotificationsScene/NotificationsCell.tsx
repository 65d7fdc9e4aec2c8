import { StyleSheet, View } from 'react-native';
import type { Notification } from '@/data/models/Notification';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import type { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { NotificationsStyle } from './NotificationsStyle';

const { constant } = ApplicationConstraints;
const style = NotificationsStyle.instance.notificationsCell;

/** Who has done what, and when. The pictures lie over the row, which gets all other taps. */
export class NotificationsCell extends ModelCell<NotificationsCell, NotificationsCell.Props> {
  private readonly pressSource = () => {
    const { model, onPressSource } = this.props;
    onPressSource(model.notification);
  };

  private renderSource() {
    const { avatar, waterPicture, notification } = this.props.model;
    const { nameAccessibilityLabel } = ApplicationLocalization.instance;
    if (avatar) {
      return <AvatarImageView model={avatar} onPress={notification.sender && this.pressSource} />;
    }
    return (
      waterPicture && (
        <TouchableView
          accessibilityLabel={nameAccessibilityLabel}
          aria-valuetext={notification.fishingWater?.name}
          onPress={this.pressSource}
        >
          <LoadingImageView {...waterPicture} style={styles.picture} />
        </TouchableView>
      )
    );
  }

  override render() {
    const { model, onPress, onPressFeed } = this.props;
    const { avatar, waterPicture, texts, timeAgo, feedPicture, notification } = model;
    const hasSource = avatar !== undefined || waterPicture !== undefined;
    const isSourceGone = avatar !== undefined && !notification.sender;
    return (
      <View style={{ backgroundColor: style.backgroundColor }}>
        <TouchableView
          onPress={() => onPress(notification)}
          style={[
            styles.row,
            hasSource && styles.besideSource,
            feedPicture && styles.besideFeedPicture,
          ]}
        >
          {texts.length > 0 && <SentenceView texts={texts} onPressText={this.pressSource} />}
          <TextView style={style.timeAgoStyle}>{timeAgo}</TextView>
        </TouchableView>
        <View style={[styles.side, styles.start, isSourceGone && styles.untouchable]}>
          {this.renderSource()}
        </View>
        {feedPicture && (
          <View style={[styles.side, styles.end]}>
            <TouchableView
              accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
              onPress={() => onPressFeed(notification)}
            >
              <LoadingImageView {...feedPicture} style={styles.picture} />
            </TouchableView>
          </View>
        )}
      </View>
    );
  }
}

const PICTURE = constant.x40;
const BESIDE_PICTURE = constant.x16 + PICTURE + constant.x8;

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: PICTURE + 2 * constant.x12,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x12,
  },
  besideSource: { paddingStart: BESIDE_PICTURE },
  besideFeedPicture: { paddingEnd: BESIDE_PICTURE },
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  untouchable: { pointerEvents: 'none' },
  start: { start: constant.x16 },
  end: { end: constant.x16 },
  picture: { width: PICTURE, height: PICTURE },
});

export namespace NotificationsCell {
  type OnPress = (notification: Notification) => void;

  export interface Props {
    model: Model;
    onPress: OnPress;
    /** The picture or the name of who, or of the water, that it comes from. */
    onPressSource: OnPress;
    onPressFeed: OnPress;
  }

  export class Model extends CellModel<NotificationsCell> {
    readonly avatar?: AvatarImageView.Model;
    readonly waterPicture?: LoadingImageView.Picture;
    /** Empty for a kind that the app doesn't know. */
    readonly texts: AttributedText[] = [];
    readonly timeAgo?: string;
    /** The catch or post that it is about. */
    readonly feedPicture?: LoadingImageView.Picture;

    /** It's told with every tap. */
    constructor(readonly notification: Notification) {
      super();
    }
  }
}
