import type { TextStyle } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { narrowOutlinedButton } from '@/ui/kit/styles/outlinedButton';
import { AttributedText } from '@/ui/kit/text/AttributedText';

/** At the end of a card: it leads to the page of what the card shows. */
export function detailsButton(title: string, titleStyle: TextStyle): LoadingButton.Model {
  return fill(new LoadingButton.Model(), {
    ...narrowOutlinedButton,
    title: new AttributedText(title, titleStyle),
  });
}
