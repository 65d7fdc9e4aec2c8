import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { constant } = ApplicationConstraints;

/** Below a list whose items also stand on a map. */
export function SeeMapButton({ onPress }: { onPress(): void }) {
  const button = Object.assign(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.seeMapTitle,
  });
  return (
    <View style={styles.foot}>
      <PrimaryLargeButton model={button} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    padding: constant.x16,
    borderTopWidth: constant.xHairline,
    borderColor: ApplicationStyle.colors.gray,
  },
});
