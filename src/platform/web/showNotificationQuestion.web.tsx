import { DialogCard } from './DialogCard';
import { showDialog } from './showDialog';
import words from '../texts.json';

export async function showNotificationQuestion(): Promise<boolean> {
  const allowed = await showDialog<true>(words.notificationQuestion, (answer) => (
    <DialogCard
      title={words.notificationQuestion}
      actions={[
        { title: words.decline, onPress: () => answer(null) },
        { title: words.allow, kind: 'main', onPress: () => answer(true) },
      ]}
    />
  ));
  return allowed ?? false;
}
