import type { ReactNode } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import { MapCanvas } from '@/scenes/shared/maps/MapCanvas';
import { PushedScene } from '@/scenes/shared/PushedScene';
import { OutlineView } from '@/ui/shared/maps/OutlineView';
import { PinView } from '@/ui/shared/maps/PinView';
import { MapCardView } from './MapCardView';
import { MapChipsView } from './MapChipsView';
import type { WaterMapInteractor } from './WaterMapInteractor';
import type { WaterMapModels } from './WaterMapModels';

/** Chips, a map below them, and a card above the map. */
export abstract class WaterMapScene<
  Tag extends SceneTag,
  Model extends WaterMapModels.Model<Chip, Layers>,
  Chip extends string = WaterMapModels.ItemsChip,
  Layers extends WaterMapModels.Layers = WaterMapModels.Layers,
> extends PushedScene<Tag, Model> {
  protected abstract override readonly interactor: WaterMapInteractor;

  protected abstract shouldPressChip(type: Chip): void;

  protected readonly onSelect = (id: string) => this.interactor.shouldSelect(id);

  /** Between the outlines and the pins. */
  protected renderNames(_layers: Layers, _pointsPerDegree: number): ReactNode {
    return null;
  }

  private readonly renderLayers = (layers: Layers, pointsPerDegree: number) => (
    <>
      {layers.outlines.map(({ isDisabled, ...outline }) => (
        <OutlineView
          key={`outline ${outline.id}`}
          {...outline}
          onPress={isDisabled ? undefined : this.onSelect}
        />
      ))}
      {this.renderNames(layers, pointsPerDegree)}
      {layers.pins.map(({ isDisabled, ...pin }) => (
        <PinView key={`pin ${pin.id}`} {...pin} onPress={isDisabled ? undefined : this.onSelect} />
      ))}
    </>
  );

  override renderContent() {
    const { chips, map, card } = this.props.model;
    return (
      <>
        <MapChipsView model={chips} onPress={(type) => this.shouldPressChip(type)} />
        <MapCanvas
          model={map}
          renderLayers={this.renderLayers}
          onMove={() => this.interactor.shouldFollowMove()}
        >
          <MapCardView
            model={card}
            onPressClose={() => this.interactor.shouldCloseCard()}
            onPressDetails={() => this.interactor.shouldOpenDetails()}
          />
        </MapCanvas>
      </>
    );
  }
}
