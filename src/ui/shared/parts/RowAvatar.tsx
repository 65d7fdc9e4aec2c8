import { View } from 'react-native';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';

/** The picture at the start of a row. While it can't be pressed, the row gets the tap. */
export function RowAvatar(props: AvatarImageView.Props) {
  return (
    <View pointerEvents={props.model.isDisabled ? 'none' : 'auto'}>
      <AvatarImageView {...props} />
    </View>
  );
}
