import { StyleSheet, View } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { TitleRowModel } from './TitleRowModel';

const { constant } = ApplicationConstraints;

/** A row that leads to a choice and names what was chosen. */
export class SearchTextDisclosureView extends ModelView<
  SearchTextDisclosureView,
  SearchTextDisclosureView.Props
> {
  private readonly style = ComponentsStyle.instance.searchTextDisclosureView();

  override render() {
    const { model, delegate } = this.props;
    const { titleStyle, highlightedTitleStyle, backgroundColor, containerHeight } = this.style;
    return (
      <View style={{ backgroundColor }}>
        <TouchableView
          accessibilityLabel={model.title}
          onPress={() => delegate?.searchTextDisclosureViewOnPressContainer?.(this)}
          style={[styles.row, { minHeight: containerHeight }]}
        >
          {model.showSearch && (
            <PictureView
              source={this.style.searchImage}
              resizeMode="contain"
              style={styles.search}
            />
          )}
          <TextView
            style={[styles.title, model.isTitleHighlighted ? highlightedTitleStyle : titleStyle]}
          >
            {model.title}
          </TextView>
          {model.showDisclosure && (
            <PictureView
              source={this.style.disclosureImage}
              resizeMode="contain"
              style={styles.disclosure}
            />
          )}
        </TouchableView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: constant.x16 },
  search: { width: constant.x20, height: constant.x20, marginEnd: constant.x8 },
  title: { flex: 1 },
  disclosure: { width: constant.x16, height: constant.x16, marginStart: constant.x16 },
});

export namespace SearchTextDisclosureView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    searchTextDisclosureViewOnPressContainer?(view: SearchTextDisclosureView): void;
  }

  export class Model extends TitleRowModel {
    viewInterface?: SearchTextDisclosureView;

    /** For a view that has such a row on top. */
    static of({ title, isTitleHighlighted, showSearch, showDisclosure }: TitleRowModel): Model {
      const row = { title, isTitleHighlighted, showSearch, showDisclosure };
      return Object.assign(new Model(), row);
    }
  }
}
