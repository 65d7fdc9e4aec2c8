import { StyleSheet } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { outlinedButton } from '@/ui/kit/styles/outlinedButton';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

interface Props {
  title: string;
  isLoading?: boolean;
  onPress(): void;
}

/** The last row of a group: it leads further, or changes something. */
export function OutlinedButton({ title, isLoading = false, onPress }: Props) {
  const model = fill(new LoadingButton.Model(), {
    ...outlinedButton,
    title: new AttributedText(title, styles.title),
    isLoading,
  });
  return (
    <LoadingButton
      model={model}
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  title: textStyle(colors.primaryDarker, fonts.bold, 15, 'center'),
  button: { height: constant.x32, marginHorizontal: constant.x16, marginVertical: constant.x8 },
});
