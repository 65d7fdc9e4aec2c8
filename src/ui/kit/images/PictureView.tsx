import { type ImageProps, StyleSheet, View } from 'react-native';
import { ReturningImage } from '@/platform/views/ReturningImage';
import type { PictureResizeMode, PictureSource } from './CompoundImage';

interface Props extends Omit<ImageProps, 'source' | 'resizeMode' | 'src'> {
  source?: PictureSource;
  resizeMode?: PictureResizeMode;
}

/**
 * Android would keep remote pictures whole in memory: 48 MB for a photo of 12 megapixels. Twice the
 * size at which they show is enough to look closer.
 */
const SHRUNK = { resizeMethod: 'resize', resizeMultiplier: 2 } as const;

/** A picture in its frame. Without a source it is an empty frame. */
export function PictureView({ source, resizeMode, style, ...props }: Props) {
  if (resizeMode !== 'center' || !hasOwnSize(source)) {
    return (
      <ReturningImage
        {...props}
        source={source}
        resizeMode={resizeMode}
        {...(!hasOwnSize(source) && SHRUNK)}
        style={style}
      />
    );
  }
  // Browsers know nothing of a picture's density, so "center" would draw it too large there.
  return (
    <View style={[styles.frame, style]}>
      <ReturningImage {...props} source={source} resizeMode="contain" style={styles.centered} />
    </View>
  );
}

function hasOwnSize(source: PictureSource | undefined): boolean {
  return typeof source === 'number' || (source !== undefined && 'width' in source);
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  centered: { maxWidth: '100%', maxHeight: '100%' },
});
