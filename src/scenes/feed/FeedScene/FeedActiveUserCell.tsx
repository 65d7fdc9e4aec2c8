import { StyleSheet, View } from 'react-native';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FeedStyle } from './FeedStyle';

const { nameStyle, avatarDimension } = FeedStyle.instance.activeUserCell;

interface Props {
  avatar: AvatarImageView.Model;
  name: string | undefined;
  onPress(): void;
}

export function FeedActiveUserCell({ avatar, name, onPress }: Props) {
  return (
    <View style={styles.content}>
      <AvatarImageView model={avatar} onPress={onPress} />
      <TextView aria-hidden numberOfLines={1} style={nameStyle}>
        {name}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: avatarDimension.size, gap: ApplicationConstraints.constant.x2 },
});
