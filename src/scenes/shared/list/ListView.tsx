import { FlatListView } from '@/ui/kit/lists/FlatListView';
import type { HeldList } from './HeldList';

/** The list of a `ListInteractor`. The screen only says what a row looks like. */
export function ListView<Item extends HeldList.Item>({
  interactor,
  ...list
}: ListView.Props<Item>) {
  const fetchPage = () => interactor.shouldFetchPage();
  return (
    <FlatListView
      {...list}
      keyOf={({ uuid = '' }) => uuid}
      onReachEnd={fetchPage}
      onPressError={fetchPage}
    />
  );
}

export namespace ListView {
  export interface Props<Item> extends FlatListView.Rows<Item> {
    model: FlatListView.Model<Item>;
    interactor: { shouldFetchPage(): void };
  }
}
