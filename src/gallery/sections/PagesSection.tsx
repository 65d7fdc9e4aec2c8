import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/platform/views/Pager';
import { ZoomableView } from '@/platform/views/ZoomableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { Sample, Samples } from '../Samples';

const { images } = ApplicationStyle;
const PICTURES = [
  images.onboardingFirstImage,
  images.onboardingSecondImage,
  images.onboardingThirdImage,
];

export function PagesSection() {
  const [page, setPage] = useState(1);
  return (
    <Samples>
      <TextView testID="page">{page}</TextView>
      <Sample title="pages">
        <Pager page={page} onSettle={setPage} style={styles.pages}>
          {PICTURES.map((picture, index) => (
            <ZoomableView key={index} minimumZoom={1} maximumZoom={10} zoomStep={0.5}>
              <PictureView source={picture} resizeMode="contain" style={styles.picture} />
            </ZoomableView>
          ))}
        </Pager>
      </Sample>
      <View style={styles.buttons}>
        {PICTURES.map((_, index) => (
          <TextView key={index} onPress={() => setPage(index)}>{`to ${index}`}</TextView>
        ))}
      </View>
    </Samples>
  );
}

const styles = StyleSheet.create({
  pages: { height: 400 },
  picture: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-around' },
});
