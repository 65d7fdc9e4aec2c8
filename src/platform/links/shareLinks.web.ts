import type { Stop } from '../stop.types';
import { takeFromAddress } from '../web/address';
import { requestJson } from '../web/requestJson';
import { showShareSheet } from '../web/showShareSheet';
import { CLICKED_LINK_KEY, type OpenedLink, type ShareLink } from './shareLinks.types';

/** A link of the local backend opens the page with the link's id in the address. */
export function observeOpenedLinks(onOpen: (data: OpenedLink) => void): Stop {
  const id = takeFromAddress('link');
  let isObserving = id !== null;
  if (id !== null) {
    requestJson<{ data: Record<string, string> }>('GET', `/l/${encodeURIComponent(id)}/data`).then(
      ({ data }) => {
        if (isObserving) onOpen({ ...data, [CLICKED_LINK_KEY]: true });
      },
      (error) => console.warn('The opened link could not be read.', error),
    );
  }
  return () => {
    isObserving = false;
  };
}

export async function shareLink({ id: _id, ...link }: ShareLink): Promise<void> {
  const { url } = await requestJson<{ url: string }>('POST', '/l', link);
  await showShareSheet(link, url);
}
