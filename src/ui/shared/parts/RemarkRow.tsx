/*
 * Lays out a remark: the avatar at the start, a column with name, content and time, and the more
 * button at the end. The content comes from the caller as children, so one row can serve different
 * kinds of remarks. Taps on the row, the author and the more button go to separate optional
 * callbacks, which are called with the model's id.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, StyleSheet, type TextStyle, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '@/ui/kit/base/reach';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { MoreButton } from './MoreButton';
import type { RemarkModel } from './RemarkModel';

const { constant } = ApplicationConstraints;

interface Props extends RemarkRow.Taps {
  model: RemarkModel;
  style: {
    nameStyle: TextStyle;
    timeAgoStyle: TextStyle;
    moreImage: ImageRequireSource;
    moreActivityIndicatorColor: string;
  };
  /** What was said, between the author's name and the time. */
  children: ReactNode;
}

/** A remark under its author's name. The row gets the taps that its parts don't take. */
export function RemarkRow({ model, style, onPress, onPressAuthor, onPressMore, children }: Props) {
  const { id, name, isMoreLoading } = model;
  // The author opens only if the owner listens and the model allows it.
  const isAuthorDisabled = !onPressAuthor || model.isAuthorDisabled;
  // Avatar and name share this handler, so both lead to the author or neither does. It is
  // undefined when turned off, as an empty function would still count as a handler.
  const openAuthor = isAuthorDisabled ? undefined : () => onPressAuthor(id);
  // While more is loading, its button gets no handler, so a second tap can't start the same thing
  // again.
  return (
    <View style={styles.cell}>
      <TouchablePart onPress={onPress && (() => onPress(id))} style={styles.row}>
        <AvatarImageView model={model.avatar} onPress={openAuthor} />
        <View style={styles.column}>
          <TouchablePart
            accessibilityLabel={ApplicationLocalization.instance.nameAccessibilityLabel}
            aria-valuetext={name}
            onPress={openAuthor}
            style={styles.name}
          >
            <TextView style={style.nameStyle}>{name}</TextView>
          </TouchablePart>
          {children}
          <TextView style={style.timeAgoStyle}>{model.timeAgo}</TextView>
        </View>
        <MoreButton
          name={model.name}
          image={style.moreImage}
          activityIndicatorColor={style.moreActivityIndicatorColor}
          isLoading={isMoreLoading}
          onPress={onPressMore && !isMoreLoading ? () => onPressMore(id) : undefined}
        />
      </TouchablePart>
    </View>
  );
}

/**
 * The column takes the width that avatar and button leave, which keeps the button at the end. The
 * name is aligned to the start and not stretched across the column.
 */
const styles = StyleSheet.create({
  cell: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  row: { flexDirection: 'row', gap: constant.x8 },
  column: { flex: 1, gap: constant.x4 },
  name: {
    alignSelf: 'flex-start',
    ...reach({ top: constant.x8, bottom: constant.x4, horizontal: constant.x8 }),
  },
});

export namespace RemarkRow {
  // The id is undefined if the model has none; the callback is called all the same.
  type OnPress = (id: string | undefined) => void;

  export interface Taps {
    /** Where the remark leads on as a whole. */
    onPress?: OnPress;
    onPressAuthor?: OnPress;
    onPressMore?: OnPress;
  }
}
