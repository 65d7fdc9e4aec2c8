import branch from 'react-native-branch';
import type { Stop } from '../stop.types';
import type { OpenedLink, ShareLink } from './shareLinks.types';

export function observeOpenedLinks(onOpen: (data: OpenedLink) => void): Stop {
  branch.skipCachedEvents();
  return branch.subscribe({
    onOpenStart: () => {},
    onOpenComplete: ({ params }) => {
      if (params) onOpen(params);
    },
  });
}

/** In milliseconds: by then the sheet lies over the app. */
const SHEET_DELAY = 1000;

/**
 * Shows a new link in a share sheet: the system's on iPhones, Branch's own on Android. It doesn't
 * wait for the sheet's answer: iOS gives none when the user turns back.
 */
export async function shareLink(link: ShareLink): Promise<void> {
  const shared = await branch.createBranchUniversalObject(link.id, {
    title: link.title ?? undefined,
    contentDescription: link.message ?? undefined,
    contentImageUrl: link.imageUrl ?? undefined,
  });
  const sheet = shared.showShareSheet(
    { messageHeader: link.title ?? '', messageBody: link.message ?? '' },
    { feature: link.feature ?? undefined },
    link.data,
  );
  await Promise.race([sheet, new Promise((resolve) => setTimeout(resolve, SHEET_DELAY))]);
}
