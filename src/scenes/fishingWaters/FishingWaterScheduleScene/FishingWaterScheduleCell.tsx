/*
 * Draws one week of opening hours as a titled group of day rows, with a button below it that leads
 * to the inactive periods. The model brings the rows ready made, a title and styled hours for each
 * day, so nothing is formatted here. A tap on the button goes back to the owner through a callback
 * in the props.
 */
import { View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { FishingWaterScheduleLocalization } from './FishingWaterScheduleLocalization';
import { FishingWaterScheduleStyle } from './FishingWaterScheduleStyle';

const { layout, dayStyle, button, buttonTitleStyle } = FishingWaterScheduleStyle.instance;

/** The opening hours of a week, and the way to the times when the water is closed. */
export class FishingWaterScheduleCell extends ModelCell<
  FishingWaterScheduleCell,
  FishingWaterScheduleCell.Props
> {
  /**
   * Made once with the cell and not in render, so the button keeps the same model object from one
   * render to the next.
   */
  private readonly inactivePeriodsButton = fill(new LoadingButton.Model(), {
    ...button,
    title: new AttributedText(
      FishingWaterScheduleLocalization.instance.seeInactivePeriodsText,
      buttonTitleStyle,
    ),
  });

  /**
   * Day titles double as React keys, so two days of a week must not share one. Each row is a
   * single accessible element, which lets a screen reader read the title and the hours together.
   */
  override render() {
    const { model, onPressInactivePeriods } = this.props;
    return (
      <View style={layout.week}>
        <RowGroup title={ApplicationLocalization.instance.dailyScheduleTitle}>
          {model.days.map(({ title, hours }) => (
            <View key={title} accessible style={layout.day}>
              <TextView style={[layout.dayTitle, dayStyle]}>{title}</TextView>
              {hours.textElement()}
            </View>
          ))}
        </RowGroup>
        <LoadingButton
          model={this.inactivePeriodsButton}
          onPress={onPressInactivePeriods}
          style={layout.button}
        />
      </View>
    );
  }
}

export namespace FishingWaterScheduleCell {
  export interface Props {
    model: Model;
    onPressInactivePeriods(): void;
  }

  interface Day {
    title: string;
    hours: AttributedText;
  }

  export class Model extends CellModel<FishingWaterScheduleCell> {
    /**
     * Rows appear in the order of this array.
     */
    constructor(readonly days: Day[]) {
      super();
    }
  }
}
