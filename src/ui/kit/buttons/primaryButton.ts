import type { TextStyle } from 'react-native';
import { AttributedText } from '../text/AttributedText';
import { LoadingButton } from './LoadingButton';

interface Content {
  title?: string;
  isLoading: boolean;
  isDisabled: boolean;
}

interface Look {
  titleStyle: TextStyle;
  backgroundColor: string;
  disabledBackgroundColor: string;
  activityIndicatorColor: string;
  borderRadius: number;
}

/** A filled button that greys out while disabled. */
export function primaryButton(content: Content, look: Look): LoadingButton.Model {
  const button = new LoadingButton.Model();
  button.title = new AttributedText(content.title, look.titleStyle);
  button.isLoading = content.isLoading;
  button.isDisabled = content.isDisabled;
  button.backgroundColor = content.isDisabled ? look.disabledBackgroundColor : look.backgroundColor;
  button.activityIndicatorColor = look.activityIndicatorColor;
  button.borderRadius = look.borderRadius;
  return button;
}
