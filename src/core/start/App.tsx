import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { PhoneFrame } from '@/platform/views/PhoneFrame';
import { ModalFrame } from '@/ui/kit/modals/ModalFrame';
import { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { ApplicationScene } from './ApplicationScene';

export function App() {
  return (
    <PhoneFrame>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ModalFrame modals={ModalHosts.overApp}>
          <ApplicationScene />
        </ModalFrame>
      </SafeAreaProvider>
    </PhoneFrame>
  );
}
