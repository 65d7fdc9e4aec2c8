import { Component } from 'react';
import type { Feed } from '@/data/models/Feed';
import { ListView } from '@/scenes/shared/list/ListView';
import type { CardListPresenter } from './CardListPresenter';
import type { CardListStyle } from './CardListStyle';
import { CardTaps } from './CardTaps';
import { FeedCard } from './FeedCard';

/** Catches and posts under one another. */
export class CardListView extends Component<CardListView.Props> {
  private readonly taps = new CardTaps(this.props.interactor);

  private readonly renderCard = (feed: Feed) => {
    const { presenter, style } = this.props;
    return (
      <FeedCard model={presenter.cell(feed)} delegate={this.taps} style={style.flatList.card} />
    );
  };

  override render() {
    return <ListView {...this.props} typeOf={({ type }) => type} renderCell={this.renderCard} />;
  }
}

export namespace CardListView {
  export interface Props extends Omit<ListView.Props<Feed>, 'renderCell' | 'typeOf'> {
    style: CardListStyle;
    presenter: CardListPresenter;
    interactor: ListView.Props<Feed>['interactor'] & CardTaps.Handler;
  }
}
