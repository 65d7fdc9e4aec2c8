import { StyleSheet, View } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { SpeciesListView } from '@/ui/shared/fishSpecies/SpeciesListView';
import { SearchTextDisclosureView } from '@/ui/shared/rows/SearchTextDisclosureView';
import { TitleRowModel } from '@/ui/shared/rows/TitleRowModel';

const { constant } = ApplicationConstraints;

/** A row that leads to the choice of a species, with the chosen one below. */
export class TitleSpeciesView
  extends ModelView<TitleSpeciesView, TitleSpeciesView.Props>
  implements SearchTextDisclosureView.Delegate
{
  private readonly style = ComponentsStyle.instance.titleSpeciesView();

  searchTextDisclosureViewOnPressContainer(): void {
    this.props.delegate?.titleSpeciesViewOnPressTitle?.(this);
  }

  override render() {
    const { model } = this.props;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        <SearchTextDisclosureView
          model={SearchTextDisclosureView.Model.of(model)}
          delegate={this}
        />
        {model.showSpecies && <SpeciesListView model={model.species} style={styles.species} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  species: { marginBottom: constant.x8 },
});

export namespace TitleSpeciesView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    titleSpeciesViewOnPressTitle?(view: TitleSpeciesView): void;
  }

  export class Model extends TitleRowModel {
    showSpecies = false;
    viewInterface?: TitleSpeciesView;

    constructor(
      public species: SpeciesListView.Model,
      title: string | undefined,
    ) {
      super();
      this.title = title;
    }
  }
}
