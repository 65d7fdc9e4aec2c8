import { TextView } from '@/ui/kit/text/TextView';

export function PlaceholderScene({ name }: { name: string }) {
  return <TextView style={{ margin: 100 }}>{name}</TextView>;
}
