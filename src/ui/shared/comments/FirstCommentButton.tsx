import { StyleSheet } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { constant } = ApplicationConstraints;

interface Props {
  title: string;
  onPress(): void;
}

/** In place of comments where there are none. */
export function FirstCommentButton({ title, onPress }: Props) {
  const { titleStyle, ...look } = ComponentsStyle.instance.firstCommentButton();
  const model = fill(new LoadingButton.Model(), {
    ...look,
    title: new AttributedText(title, titleStyle),
  });
  return <LoadingButton model={model} onPress={onPress} style={styles.button} />;
}

const styles = StyleSheet.create({
  button: { height: constant.x44, marginVertical: constant.x8, marginHorizontal: constant.x16 },
});
