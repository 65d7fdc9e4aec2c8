import { ScrollView, type ScrollViewProps } from 'react-native';

/** Side by side. A tap on an iPhone's clock is meant for the list around it. */
export function SidewaysScroll(props: ScrollViewProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} scrollsToTop={false} {...props} />
  );
}
