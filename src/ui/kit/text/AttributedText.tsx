import type { StyleProp, TextStyle } from 'react-native';
import { TextView } from './TextView';

/** A piece of text with its look. A list of them is one line of mixed styles. */
export class AttributedText {
  isTappable = false;

  constructor(
    public text: string | undefined,
    public style: TextStyle,
    public numberOfLines?: number,
  ) {}

  textElement(extraStyle?: StyleProp<TextStyle>) {
    return (
      <TextView style={[this.style, extraStyle]} numberOfLines={this.numberOfLines}>
        {this.text}
      </TextView>
    );
  }

  /** The text in pieces, with every occurrence of the searched text highlighted. */
  static highlightedText(
    text: string | undefined,
    style: TextStyle,
    searchText: string | undefined,
    highlightStyle: TextStyle,
  ): AttributedText[] {
    if (text === undefined) return [];
    if (!searchText) return [new AttributedText(text, style)];
    return text
      .split(searchText)
      .flatMap((piece, index) => [
        ...(index > 0 ? [new AttributedText(searchText, highlightStyle)] : []),
        new AttributedText(piece, style),
      ]);
  }
}
