import { fill } from '@/core/helpers/fill';
import { FlatListView } from '@/ui/kit/lists/FlatListView';

/** A list below a search field: whoever swipes it has typed enough. */
export class SearchModel<Item> {
  readonly listView = fill(new FlatListView.Model<Item>(), { keyboardDismissMode: 'on-drag' });
}
