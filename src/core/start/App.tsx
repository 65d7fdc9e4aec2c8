import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { PhoneFrame } from '@/platform/views/PhoneFrame';
import { ApplicationScene } from './ApplicationScene';

export function App() {
  return (
    <PhoneFrame>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ApplicationScene />
      </SafeAreaProvider>
    </PhoneFrame>
  );
}
