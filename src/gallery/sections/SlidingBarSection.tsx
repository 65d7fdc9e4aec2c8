/*
 * Shows a long list under a sliding navigation bar, with a map button floating over it. The list's
 * scroll offsets go to `slideControls` together with the models of the bar and the button, so one
 * scroll drives both.
 */
import { StyleSheet } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { slideControls } from '@/ui/kit/navigation/slideControls';
import { SlidingBarView } from '@/ui/kit/navigation/SlidingBarView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { colors, fonts, images } = ApplicationStyle;

const bar = fill(new NavigationView.Model(), {
  title: 'Corpuri de apă',
  showBackButton: false,
});
/**
 * Separate from `bar`: this model takes part in the sliding, while `bar` holds the title and back
 * button setting.
 */
const slidingBar = new SlidingBarView.Model();

/**
 * Sixty rows, 'Balta 1' to 'Balta 60', give the page something to scroll. The names are distinct
 * and serve as keys.
 */
const list = fill(new FlatListView.Model<string>(), {
  displayedItems: Array.from({ length: 60 }, (_, index) => `Balta ${index + 1}`),
  bottomInset: SlidingBarView.height,
});

const mapButton = fill(new ImageTitleButton.Model(), {
  image: new CompoundImage(images.mapIcon),
  imageTintColor: colors.white,
  title: new AttributedText('Vezi pe hartă', textStyle(colors.white, fonts.bold, 17)),
  backgroundColor: colors.primaryDarker,
  borderRadius: 8,
  contentMarginStart: 16,
  contentMarginEnd: 16,
});

/**
 * The button comes after the sliding view and is positioned absolutely, so it is drawn on top of
 * the list.
 */
export function SlidingBarSection() {
  return (
    <>
      <SlidingBarView model={slidingBar} bar={<NavigationView model={bar} />}>
        <FlatListView
          model={list}
          keyOf={(name) => name}
          renderCell={(name) => (
            <TextDisclosureCell model={new TextDisclosureCell.Model(name, 0)} />
          )}
          onScroll={(...offsets) => slideControls([slidingBar, mapButton], ...offsets)}
        />
      </SlidingBarView>
      <ImageTitleButton model={mapButton} style={styles.mapButton} />
    </>
  );
}

const styles = StyleSheet.create({
  mapButton: { position: 'absolute', bottom: 8, alignSelf: 'center', height: 32 },
});
