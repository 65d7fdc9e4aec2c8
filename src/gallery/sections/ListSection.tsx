import { View } from 'react-native';
import { TabView } from '@/ui/kit/buttons/TabView';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { SectionTitleCell } from '@/ui/kit/lists/SectionTitleCell';
import { SeparatorCell } from '@/ui/kit/lists/SeparatorCell';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { LastEvent, tell } from '../LastEvent';

type Row =
  | { uuid: string; type: 'text'; model: TextDisclosureCell.Model }
  | { uuid: string; type: 'title'; model: SectionTitleCell.Model }
  | { uuid: string; type: 'separator'; model: SeparatorCell.Model };

const { colors, fonts } = ApplicationStyle;
const waters = [
  'Snagov',
  'Razim, cu toate canalele și japșele dintre Jurilovca și Gura Portiței',
  'Vidraru',
];

const rows: Row[] = [
  {
    uuid: 'title',
    type: 'title',
    model: Object.assign(new SectionTitleCell.Model(), { title: 'Ape de pescuit' }),
  },
  ...waters.flatMap((water, index): Row[] => [
    { uuid: water, type: 'text', model: new TextDisclosureCell.Model(water, index) },
    { uuid: `after ${water}`, type: 'separator', model: new SeparatorCell.Model() },
  ]),
];

const list = new FlatListView.Model<Row>();
list.displayedItems = rows;
list.noMoreItemsText = 'Nu mai sunt ape...';
list.errorText = 'Nu există conexiune la internet.';

const dataSource: FlatListView.DataSource<Row> = {
  flatListViewItemKey: (_, row) => row.uuid,
  flatListViewItemType: (_, row) => row.type,
  flatListViewItemCell(_, row) {
    switch (row.type) {
      case 'text':
        return <TextDisclosureCell model={row.model} />;
      case 'title':
        return <SectionTitleCell model={row.model} />;
      case 'separator':
        return <SeparatorCell model={row.model} />;
    }
  },
  flatListViewEmptyView: () => (
    <TextView style={[textStyle(colors.grayDarker, fonts.medium, 15, 'center'), { margin: 64 }]}>
      Nu există ape.
    </TextView>
  ),
};

const states: [title: string, state: Partial<FlatListView.Model<Row>>][] = [
  ['Rows', {}],
  ['Busy', { isLoading: true }],
  ['End', { noMoreItems: true }],
  ['Error', { hasError: true }],
  ['Empty', { showEmptyState: true }],
];

const tabs = new TabView.Model(
  states.map(([title], index) => new TabView.Action(index, title)),
  0,
);

const tabDelegate: TabView.Delegate = {
  tabViewOnPressAction(view, index) {
    const calm = { isLoading: false, noMoreItems: false, hasError: false, showEmptyState: false };
    // The same rows anew, as when a screen presents its items again.
    Object.assign(list, calm, { displayedItems: [...rows] }, states[index]?.[1]);
    list.viewInterface?.reload();
    tabs.selectedAction = index;
    view.reload();
  },
};

let endsReached = 0;

const listDelegate: FlatListView.Delegate<Row> = {
  flatListViewOnReachEndList() {
    endsReached += 1;
    tell(`end reached: ${endsReached}`);
  },
  flatListViewOnPressErrorText(view) {
    Object.assign(list, { hasError: false, isLoading: true });
    view.reload();
  },
};

export function ListSection() {
  return (
    <View style={{ flex: 1 }}>
      <TabView model={tabs} delegate={tabDelegate} />
      <LastEvent />
      <FlatListView model={list} dataSource={dataSource} delegate={listDelegate} />
    </View>
  );
}
