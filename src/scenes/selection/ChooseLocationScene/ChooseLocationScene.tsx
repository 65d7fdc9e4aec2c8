import { StyleSheet, View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import { MapCanvas } from '@/scenes/shared/maps/MapCanvas';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { PrimaryLargeErrorButton } from '@/ui/kit/buttons/PrimaryLargeErrorButton';
import { PictureView } from '@/ui/kit/images/PictureView';
import { SeparatorCell } from '@/ui/kit/lists/SeparatorCell';
import { OutlineView } from '@/ui/shared/maps/OutlineView';
import { PinView } from '@/ui/shared/maps/PinView';
import { ChooseLocationInteractor } from './ChooseLocationInteractor';
import { ChooseLocationLocalization } from './ChooseLocationLocalization';
import { ChooseLocationModels } from './ChooseLocationModels';
import { ChooseLocationOptionView } from './ChooseLocationOptionView';
import { ChooseLocationPresenter } from './ChooseLocationPresenter';
import { ChooseLocationStyle } from './ChooseLocationStyle';

/** The map is moved under a fixed target until the right place lies there. */
export class ChooseLocationScene extends PushedScene<
  SceneTag.ChooseLocationScene,
  ChooseLocationModels.Model
> {
  static readonly TAG = SceneTag.ChooseLocationScene;
  static readonly Model = ChooseLocationModels.Model;

  protected readonly bar = newBar(ChooseLocationLocalization.instance.title);
  protected readonly interactor = new ChooseLocationInteractor(
    this.props.route.params,
    new ChooseLocationPresenter(this.props.model),
    this.router,
  );
  private readonly style = ChooseLocationStyle.instance;
  private readonly renderLayers = ({ outline, location }: ChooseLocationModels.Layers) => (
    <>
      {outline && <OutlineView outline={outline} />}
      {location && <PinView location={location} />}
    </>
  );

  private renderTarget() {
    const { targetImage, targetImageSize: size } = this.style;
    return (
      <View style={styles.target} pointerEvents="none">
        <PictureView source={targetImage} style={{ width: size, height: size }} />
      </View>
    );
  }

  override renderContent() {
    const { map, fishingWater, unknown, chooseButton } = this.props.model;
    const { interactor } = this;
    return (
      <>
        <MapCanvas
          model={map}
          renderLayers={this.renderLayers}
          showsMyLocationButton
          staysFlat
          onMove={(region) => interactor.shouldUpdateLocation(region)}
        >
          {this.renderTarget()}
        </MapCanvas>
        <SeparatorCell />
        <ChooseLocationOptionView
          model={fishingWater}
          onPress={() => interactor.shouldSelectFishingWater()}
        />
        <SeparatorCell />
        <ChooseLocationOptionView
          model={unknown}
          onPress={() => interactor.shouldSelectUnknown()}
        />
        <PrimaryLargeErrorButton
          model={chooseButton}
          onPress={() => interactor.shouldChooseLocation()}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  target: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
