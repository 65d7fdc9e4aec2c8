import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PhoneFrame } from '@/platform/views/PhoneFrame';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { sections } from './sections';

/** The app's views in all their states. */
export function Gallery({ firstSection }: { firstSection: string }) {
  const [name, setName] = useState(firstSection);
  const Section = sections[name];
  return (
    <SafeAreaProvider>
      <PhoneFrame>{Section ? <Section /> : <Contents onChoose={setName} />}</PhoneFrame>
    </SafeAreaProvider>
  );
}

function Contents({ onChoose }: { onChoose: (section: string) => void }) {
  return (
    <ScrollView>
      {Object.keys(sections).map((section) => (
        <TextDisclosureCell
          key={section}
          model={new TextDisclosureCell.Model(section, section)}
          onPress={onChoose}
        />
      ))}
    </ScrollView>
  );
}
