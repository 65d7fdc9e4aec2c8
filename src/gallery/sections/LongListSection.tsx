import { View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { Feed } from '@/data/models/Feed';
import { Image } from '@/data/models/Image';
import { User } from '@/data/models/User';
import { redraw } from '@/ui/kit/base/redraw';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CatchCell } from '@/ui/shared/cards/CatchCell';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { samplePhoto } from '../samplePhoto';

interface Row {
  uuid: string;
  model: CatchCell.Model;
}

const presenter = new CatchPresenter();
const createdAt = new Date();

function rowOf(number: number): Row {
  const uuid = String(number);
  const photo = samplePhoto(number);
  const feed = Object.assign(new Feed(), {
    uuid,
    createdAt,
    type: Feed.Type.catch,
    description: 'Pe ceață, la prima oră. '.repeat(Math.abs(number) % 4),
    user: Object.assign(new User(), { uuid, firstName: 'Pescarul', lastName: uuid }),
    images: [Object.assign(new Image(uuid), typeof photo === 'object' && photo)],
  });
  return { uuid, model: presenter.cellModel(feed) };
}

const list = fill(new FlatListView.Model<Row>(), {
  displayedItems: Array.from({ length: 1000 }, (_, index) => rowOf(index + 1)),
});

function like(model: CatchCell.Model) {
  redraw(model, { likeCount: model.likeCount + 1 });
}

const bar = fill(new NavigationView.Model(), {
  title: 'Capturi',
  showTrailingButton: true,
  trailingButtonImage: ApplicationStyle.images.addCatchIcon,
  trailingButtonAccessibilityLabel: 'Captură nouă',
});

function toggleEmptyState() {
  redraw(list, { showEmptyState: !list.showEmptyState });
}

function addRow() {
  const newest = Number(list.displayedItems[0]?.uuid);
  redraw(list, { displayedItems: [rowOf(newest - 1), ...list.displayedItems] });
}

/** A thousand catches; a heart adds a like, the arrow takes all of them away and back. */
export function LongListSection() {
  return (
    <View style={{ flex: 1 }}>
      <NavigationView model={bar} onPressBack={toggleEmptyState} onPressTrailing={addRow} />
      <FlatListView
        model={list}
        keyOf={({ uuid }) => uuid}
        renderCell={({ model }) => (
          <CatchCell model={model} onAction={(action) => action === 'like' && like(model)} />
        )}
      />
    </View>
  );
}
