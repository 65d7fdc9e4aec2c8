import { Component } from 'react';
import { StyleSheet } from 'react-native';
import type { Feed } from '@/data/models/Feed';
import { ListView } from '@/scenes/shared/list/ListView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import type { CardListInteractor } from './CardListInteractor';
import type { CardListPresenter } from './CardListPresenter';
import { FeedCard } from './FeedCard';

/** Catches and posts under one another. */
export class CardListView extends Component<CardListView.Props> {
  private readonly handleAction: FeedCard.Props['onAction'] = (action, id, image) =>
    this.props.interactor.shouldHandleAction(action, id, image);

  private readonly renderCard = (feed: Feed) => (
    <FeedCard
      model={this.props.presenter.cell(feed)}
      onAction={this.handleAction}
      style={styles.card}
    />
  );

  override render() {
    return <ListView {...this.props} typeOf={({ type }) => type} renderCell={this.renderCard} />;
  }
}

const separator = ComponentsStyle.instance.separatorCell();

const styles = StyleSheet.create({
  card: {
    marginTop: ApplicationConstraints.constant.x16,
    borderTopWidth: separator.height,
    borderBottomWidth: separator.height,
    borderColor: separator.color,
  },
});

export namespace CardListView {
  export interface Props extends Omit<ListView.Props<Feed>, 'renderCell' | 'typeOf'> {
    presenter: CardListPresenter;
    interactor: CardListInteractor;
  }
}
