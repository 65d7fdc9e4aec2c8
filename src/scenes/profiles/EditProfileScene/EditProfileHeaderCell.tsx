import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import type { Image } from '@/data/models/Image';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ImageButton } from '@/ui/kit/images/ImageButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { ProfileHeaderCell } from '../shared/ProfileHeaderCell';
import type { EditProfileModels } from './EditProfileModels';

const { constant } = ApplicationConstraints;
const { colors, images } = ApplicationStyle;

/** The two pictures of a profile, each with the way to another one. */
export class EditProfileHeaderCell extends PureComponent<EditProfileHeaderCell.Props> {
  private readonly userPresenter = new UserPresenter();

  private readonly chooseAvatar = () => this.props.form.shouldChooseImage('avatarImage');
  private readonly chooseCover = () => this.props.form.shouldChooseImage('coverImage');

  private header(): ProfileHeaderCell.Model {
    const { userPresenter } = this;
    const { user, avatarImage, coverImage } = this.props;
    const { large } = ComponentsStyle.AvatarImageView.Dimension;
    const image = userPresenter.avatarImage(user, avatarImage, true);
    return {
      cover: userPresenter.coverImage(user, coverImage, true),
      avatar: fill(new AvatarImageView.Model(large, image), {
        borderColor: colors.white,
        borderWidth: 2,
      }),
    };
  }

  override render() {
    const { editTitle, imageAccessibilityLabel } = ApplicationLocalization.instance;
    return (
      <View>
        <ProfileHeaderCell
          model={this.header()}
          onPressAvatar={this.chooseAvatar}
          onPressEditAvatar={this.chooseAvatar}
        />
        <ImageButton
          image={images.editFillCircleIcon}
          accessibilityLabel={editTitle}
          aria-valuetext={imageAccessibilityLabel}
          onPress={this.chooseCover}
          style={styles.editCover}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  editCover: {
    position: 'absolute',
    top: constant.x176 - constant.x32 - constant.x8,
    end: constant.x8,
    width: constant.x32,
    height: constant.x32,
  },
});

export namespace EditProfileHeaderCell {
  export interface Props {
    /** Whose pictures they are. */
    user: User;
    avatarImage: Image | undefined;
    coverImage: Image | undefined;
    form: { shouldChooseImage(name: EditProfileModels.ImageName): void };
  }
}
