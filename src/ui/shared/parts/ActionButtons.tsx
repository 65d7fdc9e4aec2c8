import {
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { constant } = ApplicationConstraints;

interface Action {
  title: string;
  /** Where the title alone says too little. */
  accessibilityLabel?: string;
  image?: ImageRequireSource;
  /** What people are meant to do first. */
  isMain?: boolean;
  isLoading?: boolean;
  onPress(): void;
}

interface Props {
  actions: Action[];
  style?: StyleProp<ViewStyle>;
}

/** A row of what can be done with what the page shows. */
export function ActionButtons({ actions, style }: Props) {
  const { backgroundColor } = ComponentsStyle.instance.followCell();
  return (
    <View style={[styles.row, { backgroundColor }, style]}>
      {actions.map((action, index) => (
        <ImageTitleButton
          key={index}
          model={buttonOf(action)}
          accessibilityLabel={action.accessibilityLabel}
          onPress={action.onPress}
          style={styles.button}
        />
      ))}
    </View>
  );
}

function buttonOf({ title, image, isMain = false, isLoading = false }: Action) {
  const style = ComponentsStyle.instance.followCell();
  return fill(new ImageTitleButton.Model(), {
    ...style.button,
    ...(isMain && style.followButton),
    title: new AttributedText(title, isMain ? style.followTitleStyle : style.titleStyle),
    image: image === undefined ? undefined : new CompoundImage(image),
    isLoading,
  });
}

const styles = StyleSheet.create({
  // Large letters on a narrow phone leave no room for the last one.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: constant.x8, padding: constant.x16 },
  // As wide as their contents and an equal share of the rest.
  button: { flexGrow: 1, height: constant.x32 },
});
