/*
 * Draws a pressable row with an optional search image, a title and a disclosure image at the end.
 * It keeps no state: the caller decides on the title and on whether it is highlighted, and a press
 * goes to onPress. The title is the accessibility label too, so the images add nothing to what is
 * read out.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
/**
 * Read when the module loads, because the StyleSheet at the end needs containerHeight at that
 * time.
 */
const style = ComponentsStyle.instance.searchTextDisclosureView();

interface Props {
  title: string;
  /** The title names something chosen, and no longer asks for it. */
  isTitleHighlighted?: boolean;
  showSearch?: boolean;
  onPress(): void;
}

/** A row that leads to a choice and names what was chosen. */
export function SearchTextDisclosureView(props: Props) {
  const { title, isTitleHighlighted = false, showSearch = false, onPress } = props;
  return (
    <View style={{ backgroundColor: style.backgroundColor }}>
      <TouchableView accessibilityLabel={title} onPress={onPress} style={styles.row}>
        {showSearch && (
          <PictureView source={style.searchImage} resizeMode="contain" style={styles.search} />
        )}
        <TextView
          style={[
            styles.title,
            isTitleHighlighted ? style.highlightedTitleStyle : style.titleStyle,
          ]}
        >
          {title}
        </TextView>
        <PictureView
          source={style.disclosureImage}
          resizeMode="contain"
          style={styles.disclosure}
        />
      </TouchableView>
    </View>
  );
}

/**
 * containerHeight is a minimum, so a title that wraps makes the row taller. The space beside the
 * search image is that image's own margin and goes away with it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: style.containerHeight,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  search: { width: constant.x20, height: constant.x20, marginEnd: constant.x8 },
  title: { flex: 1 },
  disclosure: { width: constant.x16, height: constant.x16, marginStart: constant.x16 },
});
