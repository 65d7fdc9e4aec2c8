/*
 * Maps the name of each pressed count, row or map to the navigation it starts. The counts, the row
 * models and the scene's openPage share these keys through WaterPage, so a page without an entry
 * here doesn't compile.
 */
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { OwnerType } from '@/core/OwnerType';
import type { FishingWater } from '@/data/models/FishingWater';
import type { SceneRouter } from '@/navigation/SceneRouter';

const { ButtonName } = AnalyticsEvent;
const type = OwnerType.fishingWater;

/**
 * Each entry gets the same three arguments and may ignore the later ones, as most need only the
 * id.
 */
type Way = (router: SceneRouter, id: string, water: FishingWater) => void;

/** Where each count and row of a water's page leads. */
export const waterPages = {
  [ButtonName.infoFollowers]: (router, id) => router.navigateToFollowers({ id, type }),
  [ButtonName.infoPosts]: (router, id) => router.navigateToPosts({ id, type }),
  [ButtonName.infoCatches]: (router, id) => router.navigateToCatches({ id, type }),
  // The one entry that needs the water itself. Without a center there is nowhere to lead to, and
  // the press does nothing.
  [ButtonName.cellMapDirections]: (router, _, { center }) => {
    if (center) router.navigateToMapDirections(center);
  },
  [ButtonName.cellSpecies]: (router, id) => router.navigateToFishingWaterSpecies(id),
  [ButtonName.cellRegulations]: (router, id) => router.navigateToFishingWaterRegulations(id),
  [ButtonName.cellServices]: (router, id) => router.navigateToFishingWaterServices(id),
  [ButtonName.cellFishingSpots]: (router, id) => router.navigateToFishingSpots({ id, type }),
  [ButtonName.cellSchedule]: (router, id) => router.navigateToFishingWaterSchedule(id),
  [ButtonName.cellInactivePeriods]: (router, id) =>
    router.navigateToFishingWaterInactivePeriods(id),
  // Posts and catches open the same pages as their counts do, but under names of their own, so the
  // two buttons can be told apart.
  [ButtonName.cellPosts]: (router, id) => router.navigateToPosts({ id, type }),
  [ButtonName.cellCatches]: (router, id) => router.navigateToCatches({ id, type }),
  [ButtonName.cellFloatingMap]: (router, id) =>
    router.navigateToFishingWaterMap({ fishingWaterId: id }),
} satisfies Partial<Record<AnalyticsEvent.ButtonName, Way>>;

/**
 * The object is checked with satisfies and not annotated, which keeps its exact keys. This union
 * therefore holds just the names above, and grows with each new entry.
 */
export type WaterPage = keyof typeof waterPages;
