import { fill } from '@/core/helpers/fill';
import { SceneTag } from '@/core/SceneTag';
import { Region } from '@/data/models/Region';
import { MapCanvas } from '@/scenes/shared/maps/MapCanvas';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { PinView } from '@/ui/shared/maps/PinView';
import { LocationMapLocalization } from './LocationMapLocalization';

/** The place of something that belongs to no water. */
export class LocationMapScene extends PushedScene<
  SceneTag.LocationMapScene,
  LocationMapScene.Model
> {
  static readonly TAG = SceneTag.LocationMapScene;

  protected readonly bar = newBar(LocationMapLocalization.instance.title);
  protected readonly interactor = { shouldSetupScene() {} };

  private readonly map = fill(this.props.model.map, {
    region: Region.around(this.props.route.params.location),
  });

  override renderContent() {
    const { location } = this.props.route.params;
    return (
      <MapCanvas
        model={this.map}
        renderLayers={() => <PinView location={location} />}
        showsMyLocationButton
      />
    );
  }
}

export namespace LocationMapScene {
  export class Model {
    readonly map = new MapCanvas.Model({});
  }
}
