import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { draw, touch, viewWith } from './support/screen';
import { settle } from './support/settle';

test('a tap on a name is not one on its row, as all others are', async () => {
  const { nameStyle, textStyle } = ComponentsStyle.instance.commentView();
  const name = Object.assign(new AttributedText('Ion Popa', nameStyle), { isTappable: true });
  const pressed: string[] = [];
  await draw(
    <TouchableView onPress={() => pressed.push('row')}>
      <SentenceView
        texts={[name, new AttributedText(' a apreciat captura ta.', textStyle)]}
        onPressText={() => pressed.push('name')}
      />
    </TouchableView>,
  );
  for (const { fontFamily } of [nameStyle, textStyle]) {
    const view = viewWith('fontFamily', fontFamily);
    if (!view) throw new Error('The text was not drawn.');
    touch(view, [10, 10]);
    touch(view);
    await settle();
  }
  expect(pressed).toEqual(['name', 'row']);
});
