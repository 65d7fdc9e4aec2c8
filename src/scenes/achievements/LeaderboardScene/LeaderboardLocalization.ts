import { localizedTexts, withValues } from '@/localization/localizedTexts';

export class LeaderboardLocalization {
  static readonly instance = localizedTexts({
    title: 'Leaderboard.scene.title',
    noMoreItemsText: 'Leaderboard.scene.no.more.items.text',
    footerButtonTitle: 'Leaderboard.scene.footer.button.title',
    unknownRankTitle: withValues<[count: number]>('Leaderboard.scene.unknown.rank.title'),
    searchLabel: 'Search.users.scene.title',
  });
}
