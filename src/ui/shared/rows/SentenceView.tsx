import type { StyleProp, TextStyle } from 'react-native';
import type { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';

interface Props {
  texts: AttributedText[] | undefined;
  /** Somebody's name, or whatever else in it can be pressed. The rest leaves taps to the row. */
  onPressText?(): void;
  style?: StyleProp<TextStyle>;
}

/** Pieces of text that wrap like one. */
export function SentenceView({ texts = [], onPressText, style }: Props) {
  return (
    <TextView style={style}>
      {texts.map((piece, index) => (
        <TextView
          key={index}
          {...(piece.isTappable && { accessibilityRole: 'link', onPress: onPressText })}
          style={piece.style}
        >
          {piece.text}
        </TextView>
      ))}
    </TextView>
  );
}
