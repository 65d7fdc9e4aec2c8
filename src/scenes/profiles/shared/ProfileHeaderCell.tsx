import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

/** Who somebody is: the cover, on its lower edge the picture, and the names. */
export class ProfileHeaderCell extends PureComponent<ProfileHeaderCell.Props> {
  private renderCover() {
    const { model, onPressCover } = this.props;
    return (
      <TouchablePart
        accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
        onPress={model.isCoverDisabled ? undefined : onPressCover}
      >
        <LoadingImageView
          image={model.cover}
          activityIndicatorColor={colors.primaryDarker}
          imageBackgroundColor={colors.grayLight}
          style={styles.cover}
        />
      </TouchablePart>
    );
  }

  override render() {
    const { model, onPressAvatar, onPressEditAvatar } = this.props;
    return (
      <View style={styles.header}>
        {this.renderCover()}
        <View style={styles.avatar}>
          <AvatarImageView
            model={model.avatar}
            onPress={model.isAvatarDisabled ? undefined : onPressAvatar}
            onPressEdit={onPressEditAvatar}
          />
        </View>
        {model.name !== undefined && (
          <TextView numberOfLines={1} style={[styles.text, styles.name]}>
            {model.name}
          </TextView>
        )}
        {!!model.username && (
          <TextView numberOfLines={1} style={[styles.text, styles.username]}>
            {model.username}
          </TextView>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  header: { paddingBottom: constant.x8 },
  cover: { height: constant.x176 },
  avatar: { alignSelf: 'center', marginTop: -constant.x32, marginBottom: constant.x8 },
  text: { marginHorizontal: constant.x16 },
  name: textStyle(colors.primaryDarker, fonts.medium, 15, 'center'),
  username: textStyle(colors.grayDarker, fonts.medium, 13, 'center'),
});

export namespace ProfileHeaderCell {
  export interface Props {
    model: Model;
    onPressCover?(): void;
    onPressAvatar?(): void;
    onPressEditAvatar?(): void;
  }

  export interface Model {
    readonly cover: FallbackImage;
    readonly avatar: AvatarImageView.Model;
    /** A placeholder isn't worth a closer look. */
    readonly isCoverDisabled?: boolean;
    readonly isAvatarDisabled?: boolean;
    readonly name?: string;
    readonly username?: string;
  }
}
