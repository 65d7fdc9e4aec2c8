import { fill } from '@/core/helpers/fill';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { Sample, Samples } from '../Samples';

const { colors, images } = ApplicationStyle;

function bar(change: Partial<NavigationView.Model>) {
  return <NavigationView model={fill(new NavigationView.Model(), change)} />;
}

export function NavigationSection() {
  return (
    <Samples>
      <Sample title="Back">{bar({ title: 'Setări' })}</Sample>
      <Sample title="A trailing button">
        {bar({
          title: 'Captură',
          showTrailingButton: true,
          trailingButtonImage: images.moreIcon,
        })}
      </Sample>
      <Sample title="A tinted one, no way back">
        {bar({
          title: 'Profilul meu',
          showBackButton: false,
          showTrailingButton: true,
          trailingButtonImage: images.settingsIcon,
          trailingButtonImageTintColor: colors.primaryLight,
        })}
      </Sample>
      <Sample title="A badge">{bar({ title: 'Balta Verde', showBadge: true })}</Sample>
      <Sample title="A badge and a long title">
        {bar({
          title: 'Amenajarea piscicolă Moara Domnească și toate lacurile din împrejurimi',
          showBadge: true,
          showTrailingButton: true,
          trailingButtonImage: images.moreIcon,
        })}
      </Sample>
      <Sample title="A long title, no line">
        {bar({
          title: 'Amenajarea piscicolă Moara Domnească și toate lacurile din împrejurimi',
          showSeparator: false,
        })}
      </Sample>
    </Samples>
  );
}
