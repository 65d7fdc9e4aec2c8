import type { ImageRequireSource } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PictureView } from '@/ui/kit/images/PictureView';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { colors, images } = ApplicationStyle;

interface Props {
  title: string;
  image?: ImageRequireSource;
  /** Absent in a tab, which has nothing to go back to. */
  onPressBack?: () => void;
}

/** Stands in for a screen that is still to be built. */
export function PlaceholderScene({ title, image = images.hookIcon, onPressBack }: Props) {
  const isTab = onPressBack === undefined;
  const bar = Object.assign(new NavigationView.Model(), { title, showBackButton: !isTab });
  return (
    <SafeAreaView edges={isTab ? [] : ['top', 'bottom']} style={styles.screen}>
      <NavigationView
        model={bar}
        delegate={{ navigationViewOnPressBackButton: () => onPressBack?.() }}
      />
      <View style={styles.middle}>
        <PictureView source={image} resizeMode="contain" tintColor={colors.grayLight} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
