import { useState } from 'react';
import { SceneTag } from '@/core/SceneTag';
import { GalleryImageScene } from '@/scenes/photos/GalleryImageScene/GalleryImageScene';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ImageSliderView } from '@/ui/shared/cards/ImageSliderView';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const images = [1, 2, 3].map(sampleImage);
const wholeImages = images.map(
  ({ image }) => new FallbackImage(new CompoundImage(image.source, 'contain'), []),
);
const ignore = () => {};
const stack = { push: ignore, navigate: ignore, popToTop: ignore, isCovered: () => false };
const slider = { images, state: { selectedImage: 0 } };

/** A tap on a photo opens it over the whole screen. */
export function PhotosSection() {
  const [opened, setOpened] = useState<number | null>(null);
  if (opened !== null) return <Opened selectedIndex={opened} onClose={() => setOpened(null)} />;
  return (
    <Samples>
      <Sample title="Photos">
        <ImageSliderView model={slider} onPressImage={setOpened} style={{ aspectRatio: 1 }} />
      </Sample>
    </Samples>
  );
}

function Opened({ selectedIndex, onClose }: { selectedIndex: number; onClose: () => void }) {
  const [model] = useState(() => new GalleryImageScene.Model());
  return (
    <GalleryImageScene
      model={model}
      navigation={{ ...stack, goBack: onClose }}
      route={{ name: SceneTag.GalleryImageScene, params: { images: wholeImages, selectedIndex } }}
    />
  );
}
