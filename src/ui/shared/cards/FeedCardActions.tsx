import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '@/ui/kit/base/reach';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { ImageButton } from '@/ui/kit/images/ImageButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import type { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { detailsButton } from '../parts/detailsButton';
import type { FeedCardModel } from './CardModel';

const { constant } = ApplicationConstraints;

interface Props {
  model: FeedCardModel;
  style: ComponentsStyle.PostCell;
  texts: FeedCardActions.Texts;
  report(action: FeedCardActions.Action): void;
}

/** The lower half of a catch's or a post's card: what can be done with it, and the counts. */
export function FeedCardActions({ model, style, texts, report }: Props) {
  const labels = ApplicationLocalization.instance;
  const likeCount = texts.likeCount(model.likeCount);
  const commentCount = texts.commentCount(model.commentCount);

  return (
    <View style={styles.content}>
      <View style={styles.actions}>
        <ImageButton
          image={model.isLiked ? style.likedImage : style.likeImage}
          isLoading={model.isLoadingLike}
          activityIndicatorColor={style.likeButtonActivityIndicatorColor}
          accessibilityLabel={labels.likeAccessibilityLabel}
          aria-selected={model.isLiked}
          onPress={() => report('like')}
          style={styles.icon}
          touchStyle={styles.iconReach}
        />
        <ImageButton
          image={style.commentImage}
          accessibilityLabel={labels.commentAccessibilityLabel}
          onPress={() => report('comment')}
          style={styles.icon}
          touchStyle={styles.iconReach}
        />
        <ImageButton
          image={style.shareImage}
          accessibilityLabel={labels.shareAccessibilityLabel}
          onPress={() => report('share')}
          style={styles.icon}
          touchStyle={styles.iconReach}
        />
        {model.showDetails && (
          <LoadingButton
            model={detailsButton(texts.details, style.detailsButtonStyle)}
            accessibilityLabel={texts.detailsAccessibilityLabel}
            onPress={() => report('details')}
            style={styles.details}
          />
        )}
      </View>
      <TouchableView
        accessibilityLabel={labels.likeCountAccessibilityLabel}
        aria-valuetext={likeCount}
        onPress={() => report('likeCount')}
        style={[
          styles.count,
          model.showCommentCount ? styles.likeCountReach : styles.onlyCountReach,
        ]}
      >
        <TextView style={style.likeCountStyle}>{likeCount}</TextView>
      </TouchableView>
      {model.showCommentCount && (
        <TouchableView
          accessibilityLabel={labels.commentCountAccessibilityLabel}
          aria-valuetext={commentCount}
          onPress={() => report('commentCount')}
          style={[styles.count, styles.commentCountReach]}
        >
          <TextView style={style.commentCountStyle}>{commentCount}</TextView>
        </TouchableView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: constant.x8, paddingVertical: constant.x8, paddingHorizontal: constant.x16 },
  // The icons have room around them: so the first one stands in line with the texts.
  actions: {
    flexDirection: 'row',
    gap: constant.x16,
    height: constant.x32,
    marginStart: -constant.x4,
  },
  icon: { height: constant.x32, width: constant.x32 },
  details: { marginStart: 'auto' },
  count: { alignSelf: 'flex-start' },
  iconReach: reach({ top: constant.x8, bottom: constant.x4, horizontal: constant.x6 }),
  likeCountReach: reach({ top: constant.x4, bottom: constant.x4, horizontal: constant.x16 }),
  // A details page leaves room below its card.
  onlyCountReach: reach({ top: constant.x4, bottom: constant.x20, horizontal: constant.x16 }),
  commentCountReach: reach({ top: constant.x4, bottom: constant.x8, horizontal: constant.x16 }),
});

export namespace FeedCardActions {
  export type Action = 'like' | 'comment' | 'share' | 'details' | 'likeCount' | 'commentCount';

  export interface Texts {
    details: string;
    detailsAccessibilityLabel: string;
    likeCount(count: number): string;
    commentCount(count: number): string;
  }
}
