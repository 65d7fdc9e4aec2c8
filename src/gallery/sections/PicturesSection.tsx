import { fill } from '@/core/helpers/fill';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { CompoundImage, type PictureSource } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ImageButton } from '@/ui/kit/images/ImageButton';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { missingPhoto, sampleImage, samplePhoto } from '../samplePhoto';
import { Sample, SampleRow, Samples } from '../Samples';

const { colors, images } = ApplicationStyle;
const { Dimension } = ComponentsStyle.AvatarImageView;
const { Style } = ComponentsStyle.LogoImageView;

function picture(source: PictureSource, fallbacks: PictureSource[] = []) {
  const image = new FallbackImage(
    new CompoundImage(source),
    fallbacks.map((fallback) => new CompoundImage(fallback)),
  );
  return (
    <LoadingImageView
      image={image}
      imageBackgroundColor={colors.grayLighter}
      activityIndicatorColor={colors.primaryDarker}
      borderRadius={8}
      style={{ width: 160, height: 120 }}
    />
  );
}

function avatar(change: Partial<AvatarImageView.Model>, dimension = Dimension.large) {
  const model = new AvatarImageView.Model(dimension, sampleImage(3));
  return <AvatarImageView model={fill(model, change)} />;
}

function button(isLoading: boolean) {
  return (
    <ImageButton
      image={images.moreIcon}
      isLoading={isLoading}
      activityIndicatorColor={colors.primaryDarker}
      accessibilityLabel="More"
      style={{ width: 40, height: 40 }}
    />
  );
}

export function PicturesSection() {
  const second = { uri: '/missing/larger.jpg' };
  return (
    <Samples>
      <Sample title="A photo">{picture(samplePhoto(1))}</Sample>
      <Sample title="The last fallback">{picture(missingPhoto, [second, samplePhoto(2)])}</Sample>
      <Sample title="Nothing to show">{picture({ uri: '/missing/only.jpg' })}</Sample>
      <Sample title="Avatars">
        <SampleRow>
          {avatar({}, Dimension.small)}
          {avatar({}, Dimension.medium)}
          {avatar({}, Dimension.big)}
          {avatar({})}
          {avatar({ initials: 'AM' })}
          {avatar({ initials: 'A' }, Dimension.medium)}
          {avatar({ levelImage: images.smallGoldFishIcon })}
          <AvatarImageView
            model={new AvatarImageView.Model(Dimension.large, sampleImage(3))}
            onPressEdit={() => {}}
          />
          {avatar({ borderColor: colors.gold, borderWidth: 3 })}
        </SampleRow>
      </Sample>
      <Sample title="Picture buttons">
        <SampleRow>
          {button(false)}
          {button(true)}
        </SampleRow>
      </Sample>
      <Sample title="Logos">
        <SampleRow>
          {[Style.Size.small, Style.Size.medium, Style.Size.big, Style.Size.large].map((size) => (
            <LogoImageView
              key={size}
              logo={new Style(Style.Type.imageText, Style.Color.primary, size)}
            />
          ))}
        </SampleRow>
      </Sample>
    </Samples>
  );
}
