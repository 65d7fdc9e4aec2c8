import type { ReactNode } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import { FootButton } from '@/ui/kit/buttons/FootButton';
import { SearchInputTextField } from '@/ui/kit/fields/SearchInputTextField';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import type { HeldList } from '../list/HeldList';
import { ListView } from '../list/ListView';
import { PushedScene } from '../PushedScene';
import { ChoiceCell } from './ChoiceCell';
import type { ChoiceInteractor } from './ChoiceInteractor';
import type { ChoiceModel } from './ChoiceModel';
import type { ChoicePresenter } from './ChoicePresenter';
import { ChoiceStyle } from './ChoiceStyle';

const { layout } = ChoiceStyle.instance;

/** A pushed screen on which something is searched for and chosen. */
export abstract class ChoiceScene<
  Tag extends SceneTag,
  Item extends HeldList.Item,
  Model extends ChoiceModel<Item> = ChoiceModel<Item>,
> extends PushedScene<Tag, Model> {
  protected abstract readonly presenter: ChoicePresenter<Item>;
  protected abstract override readonly interactor: ChoiceInteractor<Item>;
  protected abstract readonly texts: { placeholder: string; noResultsText: string };
  /** How the search field begins. */
  protected readonly search: Pick<SearchInputTextField.Props, 'autoCapitalize' | 'autoFocus'> = {
    autoCapitalize: 'words',
  };

  private readonly onPressItem = (id: string | undefined) => this.interactor.shouldSelect(id);

  /** Stays above the list, whatever is searched for. */
  protected renderHeader?(): ReactNode;

  override renderContent() {
    const { listView, chooseButton } = this.props.model;
    return (
      <>
        <SearchInputTextField
          {...this.search}
          placeholder={this.texts.placeholder}
          onChangeText={(text) => this.interactor.shouldUpdateText(text)}
          onSubmitEditing={() => this.interactor.shouldSearch()}
          style={layout.search}
        />
        {this.renderHeader?.()}
        <ListView
          model={listView}
          interactor={this.interactor}
          renderCell={(item) => (
            <ChoiceCell model={this.presenter.cell(item)} onPress={this.onPressItem} />
          )}
          renderEmptyState={() => <EmptyListText>{this.texts.noResultsText}</EmptyListText>}
        />
        <FootButton model={chooseButton} onPress={() => this.interactor.shouldChoose()} />
      </>
    );
  }
}
