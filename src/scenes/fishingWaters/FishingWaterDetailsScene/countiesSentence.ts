/*
 * Builds the sentence that names a water's counties, as styled pieces: a beginning that suits the
 * kind of water and the number of counties, then each name with its joint before it, then a full
 * stop. An empty list would give a beginning and a full stop alone, so the presenter calls this
 * only when there are counties.
 */
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { FishingWaterDetailsStyle } from './FishingWaterDetailsStyle';

const { textStyle, nameStyle } = FishingWaterDetailsStyle.instance.counties;

/** "Străbate județele Cluj, Sălaj și Maramureș." */
export function countiesSentence(
  { type }: FishingWater,
  counties: readonly County[],
): AttributedText[] {
  const { andText } = ApplicationLocalization.instance;
  const last = counties.length - 1;
  const names = counties.flatMap(({ name }, index) => {
    // The first index is tested before the last, because a single county is both and needs a plain
    // space. For three counties last is 2, and the joints are " ", ", " and " și ".
    const joint = index === 0 ? ' ' : index === last ? ` ${andText} ` : ', ';
    return [new AttributedText(joint, textStyle), new AttributedText(name, nameStyle)];
  });
  return [
    new AttributedText(beginning(type, counties.length > 1), textStyle),
    ...names,
    new AttributedText('.', textStyle),
  ];
}

/**
 * Only a river has wording of its own; every other type, and a missing one, takes the lake texts.
 */
function beginning(type: FishingWater.Type | undefined, areSeveral: boolean): string {
  const texts = ApplicationLocalization.instance;
  if (type === FishingWater.Type.river) {
    return areSeveral
      ? texts.fishingWaterRiverMultipleCountiesText
      : texts.fishingWaterRiverSingleCountyText;
  }
  return areSeveral
    ? texts.fishingWaterLakeMultipleCountiesText
    : texts.fishingWaterLakeSingleCountyText;
}
