import { Text, View } from 'react-native';
import type { Mail } from '../links/mail.types';
import { DialogCard } from './DialogCard';
import { texts } from './look';
import { showDialog } from './showDialog';
import words from '../texts.json';

/** True when the user wants to write the mail. */
export async function showMailDialog({ recipient, subject, cancelLabel }: Mail): Promise<boolean> {
  const agreed = await showDialog<true>(words.mailTitle, (answer) => (
    <DialogCard
      title={words.mailTitle}
      actions={[
        { title: cancelLabel, onPress: () => answer(null) },
        { title: words.writeMail, kind: 'main', onPress: () => answer(true) },
      ]}
    >
      <Line label={words.mailRecipient} text={recipient} />
      <Line label={words.mailSubject} text={subject} />
    </DialogCard>
  ));
  return agreed ?? false;
}

function Line({ label, text }: { label: string; text: string }) {
  return (
    <View>
      <Text style={texts.quiet}>{label}</Text>
      <Text style={texts.body}>{text}</Text>
    </View>
  );
}
