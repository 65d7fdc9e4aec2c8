import type { TextStyle } from 'react-native';
import { fill } from '@/core/helpers/fill';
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
  const { title, isLoading, isDisabled } = content;
  return fill(new LoadingButton.Model(), {
    title: new AttributedText(title, look.titleStyle),
    isLoading,
    isDisabled,
    backgroundColor: isDisabled ? look.disabledBackgroundColor : look.backgroundColor,
    activityIndicatorColor: look.activityIndicatorColor,
    borderRadius: look.borderRadius,
  });
}
