/*
 * Imitates a comment thread that loads older pages on reaching the end and takes new comments at
 * the start. The list and its counters live at module level, so they survive a remount.
 */
import { View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

interface Row {
  uuid: string;
  text: string;
}

const look = ComponentsStyle.instance.commentView();
const PAGE = 20;
const LAST_PAGE = 4;
let pages = 0;
let written = 0;

const list = fill(new FlatListView.Model<Row>(), {
  isInverted: true,
  noMoreItemsText: 'Nu mai sunt comentarii...',
});

/** Older comments go to the end, which is the top of the screen. */
function addPage() {
  const older = Array.from({ length: PAGE }, (_, index) => {
    // Read before `pages` grows: with one page loaded, the numbers run from 21 to 40.
    const number = pages * PAGE + index + 1;
    return {
      uuid: `older ${number}`,
      text: `Comentariul ${number}. ${'Frumos! '.repeat(number % 7)}`,
    };
  });
  pages += 1;
  redraw(list, {
    displayedItems: [...list.displayedItems, ...older],
    isLoading: false,
    noMoreItems: pages === LAST_PAGE,
  });
}

function addNewComment() {
  written += 1;
  const comment = { uuid: `new ${written}`, text: `Comentariul nou ${written}` };
  // The front of an inverted list is the bottom of the screen. The "new" prefix keeps these keys
  // apart from the older ones.
  redraw(list, { displayedItems: [comment, ...list.displayedItems] });
}

function fetchPage() {
  // Without this check, reaching the end again during the wait would queue a second page.
  if (list.isLoading || list.noMoreItems) return;
  redraw(list, { isLoading: true });
  setTimeout(addPage, 300);
}

const write = fill(new PrimaryLargeButton.Model(), { title: 'Comentează' });

// Fills the first page before anything renders.
addPage();

export function ThreadSection() {
  return (
    <View style={{ flex: 1 }}>
      <FlatListView
        model={list}
        keyOf={({ uuid }) => uuid}
        renderCell={({ text }) => (
          <TextView style={[look.textStyle, { padding: 16 }]}>{text}</TextView>
        )}
        onReachEnd={fetchPage}
      />
      <PrimaryLargeButton model={write} onPress={addNewComment} style={{ margin: 16 }} />
    </View>
  );
}
