import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { FootButton } from '@/ui/kit/buttons/FootButton';

/** Below a list whose items also stand on a map. */
export function SeeMapButton({ onPress }: { onPress(): void }) {
  const button = fill(new FootButton.Model(), {
    title: ApplicationLocalization.instance.seeMapTitle,
  });
  return <FootButton model={button} onPress={onPress} />;
}
