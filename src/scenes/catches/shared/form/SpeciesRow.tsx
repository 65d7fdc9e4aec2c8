import { PureComponent } from 'react';
import type { Species } from '@/data/models/Species';
import { SpeciesListView } from '@/ui/shared/fishSpecies/SpeciesListView';
import { SpeciesView } from '@/ui/shared/fishSpecies/SpeciesView';
import { TitleSpeciesView } from '@/ui/shared/fishSpecies/TitleSpeciesView';
import { TitleSpeciesViewCell } from '@/ui/shared/fishSpecies/TitleSpeciesViewCell';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';

/** Leads to the choice of a species, and shows the chosen one. */
export class SpeciesRow
  extends PureComponent<SpeciesRow.Props>
  implements TitleSpeciesViewCell.Delegate
{
  private readonly presenter = new SpeciesPresenter();

  titleSpeciesViewCellOnPressTitle() {
    this.props.form.shouldChooseSpecies();
  }

  private items(): SpeciesListView.Item[] {
    const { species } = this.props;
    if (!species) return [];
    const tile = new SpeciesView.Model(this.presenter.image(species), species.name);
    return [new SpeciesListView.Item(SpeciesListView.ItemType.species, tile)];
  }

  override render() {
    const { species, placeholder } = this.props;
    const list = new SpeciesListView.Model(this.items());
    const view = Object.assign(new TitleSpeciesView.Model(list, placeholder), {
      showDisclosure: true,
      showSearch: true,
      showSpecies: species !== undefined,
    });
    return <TitleSpeciesViewCell model={new TitleSpeciesViewCell.Model(view, 0)} delegate={this} />;
  }
}

export namespace SpeciesRow {
  export interface Props {
    form: { shouldChooseSpecies(): void };
    species: Species | undefined;
    placeholder: string;
  }
}
