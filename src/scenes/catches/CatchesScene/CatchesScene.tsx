import { StyleSheet, View } from 'react-native';
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { SceneRouter } from '@/navigation/SceneRouter';
import { CardListScene } from '@/scenes/shared/cards/CardListScene';
import { CardListScenePresenter } from '@/scenes/shared/cards/CardListScenePresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CatchesInteractor } from './CatchesInteractor';
import { CatchesLocalization } from './CatchesLocalization';

const { constant } = ApplicationConstraints;

/** The catches of a user, or those made at a fishing water. */
export class CatchesScene extends CardListScene<SceneTag.CatchesScene> {
  static readonly TAG = SceneTag.CatchesScene;

  protected readonly texts = CatchesLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly router = new SceneRouter(this);
  protected readonly presenter = new CardListScenePresenter(this.props.model, this.texts);
  protected readonly interactor = new CatchesInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
  private readonly mapButton = Object.assign(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.seeMapTitle,
  });

  override renderContent() {
    const { type } = this.props.route.params;
    return (
      <>
        {super.renderContent()}
        {type === OwnerType.fishingWater && (
          <View style={styles.foot}>
            <PrimaryLargeButton
              model={this.mapButton}
              onPress={() => this.interactor.shouldNavigateToFishingWaterMap()}
            />
          </View>
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({
  foot: {
    padding: constant.x16,
    borderTopWidth: constant.xHairline,
    borderColor: ApplicationStyle.colors.gray,
  },
});
