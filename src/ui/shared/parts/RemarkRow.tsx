import type { ReactNode } from 'react';
import { type ImageRequireSource, StyleSheet, type TextStyle, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '@/ui/kit/base/reach';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { MoreButton } from './MoreButton';
import type { RemarkModel } from './RemarkModel';

const { constant } = ApplicationConstraints;

interface Props {
  model: RemarkModel;
  style: {
    nameStyle: TextStyle;
    timeAgoStyle: TextStyle;
    moreImage: ImageRequireSource;
    moreActivityIndicatorColor: string;
  };
  report(event: RemarkRow.Event): void;
  /** What was said, between the author's name and the time. */
  children: ReactNode;
}

/** A remark under its author's name. The row gets the taps that its parts don't take. */
export function RemarkRow({ model, style, report, children }: Props) {
  return (
    <TouchablePart
      isDisabled={model.isContainerDisabled}
      onPress={() => report('PressContainer')}
      style={styles.row}
    >
      <AvatarImageView
        model={model.avatar}
        delegate={{ avatarImageViewOnPress: () => report('PressAvatar') }}
      />
      <View style={styles.column}>
        <TouchablePart
          accessibilityLabel={ApplicationLocalization.instance.nameAccessibilityLabel}
          aria-valuetext={model.name}
          isDisabled={model.isNameDisabled}
          onPress={() => report('PressName')}
          style={styles.name}
        >
          <TextView style={style.nameStyle}>{model.name}</TextView>
        </TouchablePart>
        {children}
        <TextView style={style.timeAgoStyle}>{model.timeAgo}</TextView>
      </View>
      {model.showMore && (
        <MoreButton
          image={style.moreImage}
          activityIndicatorColor={style.moreActivityIndicatorColor}
          isLoading={model.isMoreLoading}
          isDisabled={model.isMoreDisabled}
          onPress={() => report('PressMore')}
        />
      )}
    </TouchablePart>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: constant.x8 },
  column: { flex: 1, gap: constant.x4 },
  name: {
    alignSelf: 'flex-start',
    ...reach({ top: constant.x8, bottom: constant.x4, horizontal: constant.x8 }),
  },
});

export namespace RemarkRow {
  export type Event = 'PressContainer' | 'PressAvatar' | 'PressName' | 'PressMore';
}
