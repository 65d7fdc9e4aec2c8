import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Species } from '@/data/models/Species';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { SpeciesListView } from '@/ui/shared/fishSpecies/SpeciesListView';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';
import { SearchTextDisclosureView } from '@/ui/shared/rows/SearchTextDisclosureView';

const { backgroundColor } = ComponentsStyle.instance.titleSpeciesView();

interface Props {
  form: { shouldChooseSpecies(): void };
  species: Species | undefined;
  placeholder: string;
}

/** Leads to the choice of a species, and shows the chosen one. */
export class SpeciesRow extends PureComponent<Props> {
  private readonly presenter = new SpeciesPresenter();

  override render() {
    const { form, species, placeholder } = this.props;
    return (
      <View style={{ backgroundColor }}>
        <SearchTextDisclosureView
          title={placeholder}
          showSearch
          onPress={() => form.shouldChooseSpecies()}
        />
        {species && (
          <SpeciesListView species={this.presenter.tiles([species])} style={styles.species} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  species: { marginBottom: ApplicationConstraints.constant.x8 },
});
