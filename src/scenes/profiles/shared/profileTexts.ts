import { localizedTexts } from '@/localization/localizedTexts';

/** What both kinds of profile say. The way to all items of a strip stands under the strip's name. */
export function profileTexts(key: 'User.profile.scene' | 'My.profile.scene') {
  return localizedTexts({
    levelTitle: `${key}.level.title`,
    personalRecords: `${key}.all.personal.records.title`,
    catches: `${key}.all.catches.title`,
    userPosts: `${key}.all.posts.title`,
    fishingSpots: `${key}.all.fishing.spots.title`,
  });
}
