import { Component } from 'react';
import { StyleSheet } from 'react-native';
import type { Feed } from '@/data/models/Feed';
import { LiveListView } from '@/scenes/shared/liveList/LiveListView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CatchCell } from '@/ui/shared/cards/CatchCell';
import { PostCell } from '@/ui/shared/cards/PostCell';
import type { CardListPresenter } from './CardListPresenter';
import { CardTaps } from './CardTaps';

/** Catches and posts under one another. */
export class CardListView extends Component<CardListView.Props> {
  private readonly taps = new CardTaps(this.props.interactor);

  private readonly renderCard = (feed: Feed) => {
    const card = this.props.presenter.cell(feed);
    return card instanceof CatchCell.Model ? (
      <CatchCell model={card} delegate={this.taps} style={styles.card} />
    ) : (
      <PostCell model={card} delegate={this.taps} style={styles.card} />
    );
  };

  override render() {
    return (
      <LiveListView {...this.props} typeOf={({ type }) => type} renderCell={this.renderCard} />
    );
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
  export interface Props extends Omit<LiveListView.Props<Feed>, 'renderCell' | 'typeOf'> {
    presenter: CardListPresenter;
    interactor: LiveListView.Props<Feed>['interactor'] & CardTaps.Handler;
  }
}
