import { DialogCard } from './DialogCard';
import { showDialog } from './showDialog';
import words from '../texts.json';

/** Stands for something that only a phone can open. */
export async function showNotice(text: string): Promise<void> {
  await showDialog(text, (answer) => (
    <DialogCard title={text} actions={[{ title: words.ok, onPress: () => answer(null) }]} />
  ));
}
