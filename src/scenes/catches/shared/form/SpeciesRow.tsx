import { PureComponent } from 'react';
import type { Species } from '@/data/models/Species';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';
import { TitleSpeciesView } from './TitleSpeciesView';
import { TitleSpeciesViewCell } from './TitleSpeciesViewCell';

/** Leads to the choice of a species, and shows the chosen one. */
export class SpeciesRow
  extends PureComponent<SpeciesRow.Props>
  implements TitleSpeciesViewCell.Delegate
{
  private readonly presenter = new SpeciesPresenter();

  titleSpeciesViewCellOnPressTitle() {
    this.props.form.shouldChooseSpecies();
  }

  override render() {
    const { species, placeholder } = this.props;
    const list = this.presenter.listModel(species ? [species] : []);
    const view = Object.assign(new TitleSpeciesView.Model(list, placeholder), {
      showDisclosure: true,
      showSearch: true,
      showSpecies: species !== undefined,
    });
    return <TitleSpeciesViewCell model={new TitleSpeciesViewCell.Model(view)} delegate={this} />;
  }
}

export namespace SpeciesRow {
  export interface Props {
    form: { shouldChooseSpecies(): void };
    species: Species | undefined;
    placeholder: string;
  }
}
