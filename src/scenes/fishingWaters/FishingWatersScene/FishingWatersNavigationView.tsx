import { StyleSheet, View } from 'react-native';
import { BarButton } from '@/ui/kit/navigation/BarButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersStyle } from './FishingWatersStyle';

const { constant } = ApplicationConstraints;
const style = FishingWatersStyle.instance.navigationView;

interface Props {
  onPressSearch(): void;
  onPressMap(): void;
}

/** The bar above the waters. */
export function FishingWatersNavigationView({ onPressSearch, onPressMap }: Props) {
  const { title, searchLabel, mapLabel } = FishingWatersLocalization.instance;
  return (
    <View style={styles.bar}>
      <BarButton
        image={style.searchImage}
        imageTintColor={style.imageTintColor}
        accessibilityLabel={searchLabel}
        onPress={onPressSearch}
      />
      <TextView
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, style.titleStyle]}
      >
        {title}
      </TextView>
      <BarButton
        image={style.mapImage}
        imageTintColor={style.imageTintColor}
        accessibilityLabel={mapLabel}
        onPress={onPressMap}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: constant.x8,
    backgroundColor: style.backgroundColor,
    borderBottomWidth: constant.xHairline,
    borderColor: style.separatorColor,
  },
  title: { flex: 1 },
});
