/*
 * Shows an inverted list of just three comments with nothing more to load, so the closing text can
 * be seen in a short thread.
 */
import { fill } from '@/core/helpers/fill';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';

const list = fill(new FlatListView.Model<string>(), {
  displayedItems: ['Felicitări!', 'Frumos!', 'Unde l-ai prins?'],
  isInverted: true,
  noMoreItems: true,
  noMoreItemsText: 'Nu mai sunt comentarii...',
});

/**
 * The text is its own key, so the three must differ.
 */
export function ShortThreadSection() {
  return (
    <FlatListView
      model={list}
      keyOf={(text) => text}
      renderCell={(text) => <TextDisclosureCell model={new TextDisclosureCell.Model(text, 0)} />}
    />
  );
}
