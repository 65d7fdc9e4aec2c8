import { View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import { FootButton } from '@/ui/kit/buttons/FootButton';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PrimaryLargeErrorButton } from '@/ui/kit/buttons/PrimaryLargeErrorButton';
import { TabView } from '@/ui/kit/buttons/TabView';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { Sample, SampleRow, Samples } from '../Samples';

const { colors, fonts, images } = ApplicationStyle;
const margin = { marginHorizontal: 16, marginBottom: 8 };
const outline = {
  backgroundColor: colors.white,
  borderColor: colors.primaryDarker,
  borderWidth: 1,
  borderRadius: 8,
  activityIndicatorColor: colors.primaryDarker,
};

function primary(change: Partial<PrimaryLargeButton.Model>) {
  const model = fill(new PrimaryLargeButton.Model(), { title: 'Salvează', ...change });
  return <PrimaryLargeButton model={model} style={margin} />;
}

function formEnd(change: Partial<PrimaryLargeErrorButton.Model>) {
  const model = fill(new PrimaryLargeErrorButton.Model(), { title: 'Adaugă', ...change });
  return <PrimaryLargeErrorButton model={model} />;
}

function outlined(change: Partial<LoadingButton.Model>) {
  const titleStyle = textStyle(colors.primaryDarker, fonts.bold, 17, 'center');
  const model = fill(new LoadingButton.Model(), {
    ...outline,
    title: new AttributedText('Vezi captura', titleStyle),
    ...change,
  });
  return <LoadingButton model={model} style={[margin, { height: 44 }]} />;
}

function imageTitle(change: Partial<ImageTitleButton.Model>) {
  const titleStyle = textStyle(colors.primaryDarker, fonts.bold, 17);
  return fill(new ImageTitleButton.Model(), {
    ...outline,
    image: new CompoundImage(images.googleIcon),
    title: new AttributedText('Continuă cu Google', titleStyle),
    ...change,
  });
}

const fading = imageTitle({});
/** As wide as its content. */
const small = imageTitle({
  image: new CompoundImage(images.shareIcon),
  imageTintColor: colors.primaryDarker,
  title: new AttributedText('Distribuie', textStyle(colors.primaryDarker, fonts.bold, 13)),
  contentMarginStart: 16,
  contentMarginEnd: 16,
});

const tabs = new TabView.Model(['Toți', 'Urmăriți', 'Ai mei'], 0);

function selectTab(index: number) {
  redraw(tabs, { selectedAction: index });
}

export function ButtonsSection() {
  return (
    <Samples>
      <Sample title="Primary">
        {primary({})}
        {primary({ isDisabled: true })}
        {primary({ isLoading: true })}
      </Sample>
      <Sample title="The end of a form">
        {formEnd({})}
        <View style={{ height: 16 }} />
        {formEnd({ hasError: true, error: 'Alege cel puțin o specie.' })}
      </Sample>
      <Sample title="The foot of a page">
        <FootButton model={fill(new FootButton.Model(), { title: 'Vezi pe hartă' })} />
      </Sample>
      <Sample title="Outlined">
        {outlined({})}
        {outlined({ isLoading: true })}
        {outlined({ borderStyle: 'dashed' })}
      </Sample>
      <Sample title="Picture and title">
        <ImageTitleButton model={fading} style={[margin, { height: 44 }]} />
        <ImageTitleButton
          model={imageTitle({ isLoading: true })}
          style={[margin, { height: 44 }]}
        />
        <ImageTitleButton
          model={imageTitle({ image: undefined })}
          style={[margin, { height: 44 }]}
        />
        <SampleRow>
          <PrimaryLargeButton
            model={fill(new PrimaryLargeButton.Model(), { title: 'Show' })}
            onPress={() => fading.viewInterface?.show()}
            style={{ width: 100 }}
          />
          <PrimaryLargeButton
            model={fill(new PrimaryLargeButton.Model(), { title: 'Hide' })}
            onPress={() => fading.viewInterface?.hide()}
            style={{ width: 100 }}
          />
        </SampleRow>
      </Sample>
      <Sample title="As wide as its content">
        <SampleRow>
          <ImageTitleButton model={small} style={{ height: 32 }} />
          <ImageTitleButton
            model={fill(new ImageTitleButton.Model(), { ...small, isLoading: true })}
            style={{ height: 32 }}
          />
        </SampleRow>
      </Sample>
      <Sample title="Tabs">
        <TabView model={tabs} onPressTab={selectTab} />
      </Sample>
    </Samples>
  );
}
