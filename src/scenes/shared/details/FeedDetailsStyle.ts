/*
 * Keeps one shared layout, which puts the same space above and below its content.
 */
import { StyleSheet } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';

export class FeedDetailsStyle {
  static readonly instance = new FeedDetailsStyle();

  readonly layout = StyleSheet.create({
    noComments: { paddingVertical: ApplicationConstraints.constant.x8 },
  });
}
