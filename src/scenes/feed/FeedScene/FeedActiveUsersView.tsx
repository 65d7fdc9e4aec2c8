import { ScrollView, StyleSheet, View } from 'react-native';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TextView } from '@/ui/kit/text/TextView';
import type { FeedHeaderView } from './FeedHeaderView';
import { FeedLocalization } from './FeedLocalization';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const { colors, images } = ApplicationStyle;
const style = FeedStyle.instance;

interface Props {
  users: FeedActiveUsersView.Item[];
  delegate: FeedHeaderView.Delegate;
}

/** A strip of the people with most points, which leads to the leaderboard. */
export function FeedActiveUsersView({ users, delegate }: Props) {
  const { activeUsersAccessibilityLabel, feedActiveUsersAccessibilityLabel } =
    ApplicationLocalization.instance;
  return (
    <View accessibilityLabel={feedActiveUsersAccessibilityLabel} style={styles.content}>
      <TouchableView
        accessibilityLabel={activeUsersAccessibilityLabel}
        onPress={() => delegate.feedHeaderViewOnPressActiveUsers()}
        style={styles.title}
      >
        <TextView style={style.activeUsersTitle}>
          {FeedLocalization.instance.activeUsersTitle}
        </TextView>
        <PictureView
          source={images.disclosureIcon}
          resizeMode="contain"
          tintColor={colors.primaryDark}
          style={styles.disclosure}
        />
      </TouchableView>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.users}
      >
        {users.map(({ user, name, avatar }) => (
          <View key={user.uuid} style={styles.user}>
            <AvatarImageView
              model={avatar}
              delegate={{ avatarImageViewOnPress: () => delegate.feedHeaderViewOnPressUser(user) }}
            />
            <TextView numberOfLines={1} style={style.activeUserName}>
              {name}
            </TextView>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    backgroundColor: colors.white,
    borderTopWidth: constant.xHairline,
    borderBottomWidth: constant.xHairline,
    borderColor: colors.gray,
    paddingVertical: constant.x8,
    gap: constant.x8,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: constant.x16,
  },
  disclosure: { width: constant.x16, height: constant.x16 },
  users: { paddingHorizontal: constant.x16, gap: constant.x16 },
  user: { width: style.activeUserAvatar.size, gap: constant.x2 },
});

export namespace FeedActiveUsersView {
  export interface Item {
    user: User;
    name: string | undefined;
    avatar: AvatarImageView.Model;
  }
}
