import { View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import { TabView } from '@/ui/kit/buttons/TabView';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { SectionTitleCell } from '@/ui/kit/lists/SectionTitleCell';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { LastEvent, tell } from '../LastEvent';

type Row =
  | { uuid: string; type: 'text'; model: TextDisclosureCell.Model }
  | { uuid: string; type: 'title'; title: string };

const waters = [
  'Snagov',
  'Razim, cu toate canalele și japșele dintre Jurilovca și Gura Portiței',
  'Vidraru',
];

const rows: Row[] = [
  {
    uuid: 'title',
    type: 'title',
    title: 'Ape de pescuit',
  },
  ...waters.map((water, index): Row => ({
    uuid: water,
    type: 'text',
    model: new TextDisclosureCell.Model(water, index),
  })),
];

const list = fill(new FlatListView.Model<Row>(), {
  displayedItems: rows,
  noMoreItemsText: 'Nu mai sunt ape...',
  errorText: 'Nu există conexiune la internet.',
});

function renderRow(row: Row) {
  if (row.type === 'title') return <SectionTitleCell title={row.title} />;
  return (
    <UnderlinedRow>
      <TextDisclosureCell model={row.model} />
    </UnderlinedRow>
  );
}

const states: [title: string, state: Partial<FlatListView.Model<Row>>][] = [
  ['Rows', {}],
  ['Busy', { isLoading: true }],
  ['End', { noMoreItems: true }],
  ['Error', { hasError: true }],
  ['Empty', { showEmptyState: true }],
];

const tabs = new TabView.Model(
  states.map(([title]) => title),
  0,
);

function selectTab(index: number) {
  const calm = { isLoading: false, noMoreItems: false, hasError: false, showEmptyState: false };
  // The same rows anew, as when a screen presents its items again.
  redraw(fill(list, { ...calm, displayedItems: [...rows], ...states[index]?.[1] }));
  redraw(tabs, { selectedAction: index });
}

let endsReached = 0;

function reachEnd() {
  endsReached += 1;
  tell(`end reached: ${endsReached}`);
}

function retry() {
  redraw(list, { hasError: false, isLoading: true });
}

export function ListSection() {
  return (
    <View style={{ flex: 1 }}>
      <TabView model={tabs} onPressTab={selectTab} />
      <LastEvent />
      <FlatListView
        model={list}
        keyOf={({ uuid }) => uuid}
        typeOf={({ type }) => type}
        renderCell={renderRow}
        renderEmptyState={() => <EmptyListText>Nu există ape.</EmptyListText>}
        onReachEnd={reachEnd}
        onPressError={retry}
      />
    </View>
  );
}
