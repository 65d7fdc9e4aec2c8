import { Pressable, StyleSheet, Text } from 'react-native';
import { CloudError } from '../cloud/CloudError';
import { DialogCard } from './DialogCard';
import { colors, texts } from './look';
import { type Answer, showDialog } from './showDialog';
import words from '../texts.json';

export interface SampleAccount {
  id: string;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
}

const SAMPLE_ACCOUNTS: SampleAccount[] = [
  { id: 'ana', email: 'ana.munteanu@example.com', firstName: 'Ana', lastName: 'Munteanu' },
  { id: 'radu', email: 'radu.dobre@example.com', firstName: 'Radu', lastName: 'Dobre' },
  { id: 'nobody', email: null, firstName: null, lastName: null },
];

/** Stands for a provider's own page: somebody signs in there, turns back, or can't. */
export async function chooseAccount(provider: string): Promise<SampleAccount> {
  const title = `${words.signIn} ${provider}`;
  const answer = await showDialog<SampleAccount | 'fail'>(title, (onAnswer) => (
    <AccountDialog title={title} onAnswer={onAnswer} />
  ));
  if (answer === null) throw new CloudError('-5', 'The user cancelled the sign-in.');
  if (answer === 'fail') throw new CloudError('auth/internal-error', 'The sign-in failed.');
  return answer;
}

interface AccountDialogProps {
  title: string;
  onAnswer: Answer<SampleAccount | 'fail'>;
}

function AccountDialog({ title, onAnswer }: AccountDialogProps) {
  return (
    <DialogCard
      title={title}
      actions={[
        { title: words.fail, kind: 'warning', onPress: () => onAnswer('fail') },
        { title: words.cancel, onPress: () => onAnswer(null) },
      ]}
    >
      <Text style={texts.quiet}>{words.chooseAccount}</Text>
      {SAMPLE_ACCOUNTS.map((account) => (
        <Pressable
          key={account.id}
          accessibilityRole="button"
          style={styles.account}
          onPress={() => onAnswer(account)}
        >
          <Text style={texts.body}>
            {account.firstName
              ? `${account.firstName} ${account.lastName}`
              : words.someoneWithoutName}
          </Text>
          {account.email && <Text style={texts.quiet}>{account.email}</Text>}
        </Pressable>
      ))}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  account: { borderWidth: 1, borderColor: colors.line, borderRadius: 12, padding: 12, gap: 2 },
});
