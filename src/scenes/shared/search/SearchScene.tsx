import { StyleSheet } from 'react-native';
import type { SceneTag } from '@/core/SceneTag';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { SearchInputTextField } from '@/ui/kit/fields/SearchInputTextField';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import type { SearchInteractor } from './SearchInteractor';
import type { SearchModel } from './SearchModel';

/** A pushed screen with a field above what was found. */
export abstract class SearchScene<
  Tag extends SceneTag,
  Item extends HeldList.Item,
> extends ListScene<Tag, Item, SearchModel<Item>> {
  protected abstract override readonly interactor: SearchInteractor<Item>;
  protected abstract readonly texts: { placeholder: string; noResultsText: string };

  protected override renderEmptyState() {
    return <EmptyListText>{this.texts.noResultsText}</EmptyListText>;
  }

  override renderContent() {
    return (
      <>
        <SearchInputTextField
          placeholder={this.texts.placeholder}
          autoCapitalize="none"
          autoFocus
          onChangeText={(text) => this.interactor.shouldUpdateText(text)}
          onSubmitEditing={() => this.interactor.shouldSearch()}
          style={styles.field}
        />
        {super.renderContent()}
      </>
    );
  }
}

const styles = StyleSheet.create({
  field: { margin: ApplicationConstraints.constant.x16 },
});
