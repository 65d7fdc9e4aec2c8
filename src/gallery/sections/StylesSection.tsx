/*
 * Prints the app's fonts, colours and pictures as a specimen sheet, each with its name. The
 * samples are made by walking the entries of the style objects, so an entry added there appears
 * here without a change to this code.
 */
import { View } from 'react-native';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { Sample, SampleRow, Samples } from '../Samples';

const { colors, fonts, images } = ApplicationStyle;

/**
 * An entry's property name is both its React key and its label. The colour labels use one fixed
 * gray, so they stay readable whatever the swatch. A picture's frame is 78 wide with 4 of padding
 * on each side, which leaves exactly the 70 the picture asks for.
 */
export function StylesSection() {
  return (
    <Samples>
      <Sample title="Faces">
        {Object.entries(fonts).map(([name, face]) => (
          <TextView
            key={name}
            style={[textStyle(colors.primaryDarker, face, 17), { marginStart: 16 }]}
          >
            {name}: știucă, păstrăv, șalău 0123
          </TextView>
        ))}
      </Sample>
      <Sample title="Colours">
        <SampleRow>
          {Object.entries(colors).map(([name, color]) => (
            <View key={name} style={{ width: 64 }}>
              <View style={{ height: 32, borderRadius: 4, backgroundColor: color }} />
              <TextView style={textStyle(colors.grayDarker, fonts.regular, 9)}>{name}</TextView>
            </View>
          ))}
        </SampleRow>
      </Sample>
      <Sample title="Pictures">
        <SampleRow>
          {Object.entries(images).map(([name, image]) => (
            <View key={name} style={{ width: 78, padding: 4, backgroundColor: colors.grayLight }}>
              <PictureView source={image} resizeMode="center" style={{ width: 70, height: 64 }} />
              <TextView style={textStyle(colors.grayDarker, fonts.regular, 9)}>{name}</TextView>
            </View>
          ))}
        </SampleRow>
      </Sample>
    </Samples>
  );
}
