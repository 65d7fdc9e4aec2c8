import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { SpeciesListView } from '@/ui/shared/fishSpecies/SpeciesListView';
import type { SpeciesView } from '@/ui/shared/fishSpecies/SpeciesView';

const { constant } = ApplicationConstraints;
const { titleStyle } = ComponentsStyle.instance.speciesListViewCell();

/** Species under a heading. */
export class SpeciesListViewCell extends PureComponent<{ species: SpeciesView.Props[] }> {
  override render() {
    return (
      <View style={styles.row}>
        <TextView style={[styles.title, titleStyle]}>
          {ApplicationLocalization.instance.speciesTitle}
        </TextView>
        <SpeciesListView species={this.props.species} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    gap: constant.x8,
    backgroundColor: ApplicationStyle.colors.white,
    paddingVertical: constant.x8,
  },
  title: { marginHorizontal: constant.x16 },
});
