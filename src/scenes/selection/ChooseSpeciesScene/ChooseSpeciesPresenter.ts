import { Species } from '@/data/models/Species';
import { ChoicePresenter } from '@/scenes/shared/choice/ChoicePresenter';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';

export class ChooseSpeciesPresenter extends ChoicePresenter<Species> {
  private readonly speciesPresenter = new SpeciesPresenter();

  protected override content(species: Species) {
    const image = new LoadingImageView.Model(this.speciesPresenter.image(species), false);
    image.activityIndicatorColor = ApplicationStyle.colors.primaryDarker;
    return {
      title: species.name,
      subtitle: Species.commonNames(species)
        .map((name) => name.trim())
        .join(', '),
      image,
      imageSize: { width: 64, height: 32 },
    };
  }
}
