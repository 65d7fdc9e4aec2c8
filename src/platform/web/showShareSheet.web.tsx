import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ShareLink } from '../links/shareLinks.types';
import { DialogCard } from './DialogCard';
import { colors, texts } from './look';
import { showDialog } from './showDialog';
import words from '../texts.json';

type SharedThing = Pick<ShareLink, 'title' | 'message' | 'imageUrl'>;

export async function showShareSheet(thing: SharedThing, url: string): Promise<void> {
  await showDialog(words.shareTitle, (answer) => (
    <ShareSheet thing={thing} url={url} onClose={() => answer(null)} />
  ));
}

interface ShareSheetProps {
  thing: SharedThing;
  url: string;
  onClose: () => void;
}

function ShareSheet({ thing, url, onClose }: ShareSheetProps) {
  const [isCopied, setIsCopied] = useState(false);
  const link = useRef<HTMLAnchorElement>(null);
  const copy = async () => {
    try {
      await navigator.clipboard.writeText(url);
      setIsCopied(true);
    } catch {
      // Without https, pages from another computer have no clipboard.
      if (link.current) getSelection()?.selectAllChildren(link.current);
    }
  };
  return (
    <DialogCard
      title={words.shareTitle}
      actions={[
        { title: words.cancel, onPress: onClose },
        {
          title: isCopied ? words.copied : words.copyLink,
          kind: 'main',
          onPress: () => void copy(),
        },
      ]}
    >
      <View style={styles.thing}>
        {thing.imageUrl && <Image source={{ uri: thing.imageUrl }} style={styles.image} />}
        <View style={styles.words}>
          {thing.title && <Text style={texts.body}>{thing.title}</Text>}
          {thing.message && <Text style={texts.quiet}>{thing.message}</Text>}
        </View>
      </View>
      <a ref={link} href={url} target="_blank" rel="noopener" style={{ color: colors.accent }}>
        <Text style={texts.quiet}>{url}</Text>
      </a>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  thing: { flexDirection: 'row', gap: 12 },
  image: { width: 56, height: 56, borderRadius: 8 },
  words: { flex: 1, gap: 2 },
});
