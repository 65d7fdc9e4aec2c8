import { Species } from '@/data/models/Species';
import { ChoicePresenter } from '@/scenes/shared/choice/ChoicePresenter';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';

export class ChooseSpeciesPresenter extends ChoicePresenter<Species> {
  private readonly speciesPresenter = new SpeciesPresenter();

  protected override content(species: Species) {
    return {
      title: species.name,
      subtitle: Species.commonNames(species)
        .map((name) => name.trim())
        .join(', '),
      image: {
        image: this.speciesPresenter.image(species),
        activityIndicatorColor: ApplicationStyle.colors.primaryDarker,
      },
      imageSize: { width: 64, height: 32 },
    };
  }
}
