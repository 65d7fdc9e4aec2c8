import type { TextStyle } from 'react-native';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { constant } = ApplicationConstraints;

interface Look {
  detailsButtonStyle: TextStyle;
  detailsButtonBorderColor: string;
  detailsButtonBorderWidth: number;
  detailsButtonBorderRadius: number;
  detailsButtonBackgroundColor: string;
  detailsButtonActivityIndicatorColor: string;
}

/** At the end of a card: it leads to the page of what the card shows. */
export function detailsButton(title: string, look: Look): LoadingButton.Model {
  return Object.assign(new LoadingButton.Model(), {
    title: new AttributedText(title, look.detailsButtonStyle),
    borderColor: look.detailsButtonBorderColor,
    borderWidth: look.detailsButtonBorderWidth,
    borderRadius: look.detailsButtonBorderRadius,
    backgroundColor: look.detailsButtonBackgroundColor,
    activityIndicatorColor: look.detailsButtonActivityIndicatorColor,
    contentMarginStart: constant.x16,
    contentMarginEnd: constant.x16,
  });
}
