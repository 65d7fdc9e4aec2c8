import { Configuration } from '@/core/Configuration';
import { isDocumentId } from '@/core/helpers/textChecks';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { Share } from '@/navigation/Share';
import { configureCloud } from '@/platform/cloud/cloudSettings';
import { observeOpenedLinks } from '@/platform/links/shareLinks';
import {
  CACHED_LINK_KEY,
  CLICKED_LINK_KEY,
  type OpenedLink,
} from '@/platform/links/shareLinks.types';
import { configureGoogleSignIn } from '@/platform/socialSignIn';
import type { Stop } from '@/platform/stop.types';
import { isReviewAvailable, requestReview } from '@/platform/storeReview';

/** Sets up the outside services and hands on the share links that the user opens. */
export class DependencyManager {
  static readonly instance = new DependencyManager();

  private environment?: TaskEnvironment;
  private stopLinks?: Stop;

  initialize(environment: TaskEnvironment) {
    this.environment = environment;
  }

  setupGoogle() {
    if (this.isInvalidEnvironment()) return;
    configureGoogleSignIn(Configuration.instance.googleSignInWebClientId);
  }

  async setupFirebase(): Promise<void> {
    if (!this.isInvalidEnvironment()) await configureCloud();
  }

  /**
   * Links are followed without a backend, too. Who listened before does so until now: when Android
   * has ended the screens while the app's code lives on, a link can bring them back.
   */
  setupBranch(onClickShare: (share: Share) => void) {
    this.stopLinks?.();
    this.stopLinks = observeOpenedLinks((data) => {
      const share = this.branchShare(data);
      if (share) onClickShare(share);
    });
  }

  branchShare(data: OpenedLink): Share | undefined {
    if (data[CLICKED_LINK_KEY] !== true || data[CACHED_LINK_KEY] === true) return undefined;
    const [referrerId, entityId, type] = [
      data[Share.Key.referrerId],
      data[Share.Key.entityId],
      data[Share.Key.shareType],
    ].map((value) => (isDocumentId(value) ? value : undefined));
    const share = Object.assign(new Share(), { referrerId, entityId, type });
    return Share.isComplete(share) ? share : undefined;
  }

  /** Whether anything is shown, and how often, is the store's decision. */
  async shouldRateApp(): Promise<void> {
    if (this.isInvalidEnvironment()) return;
    try {
      if (await isReviewAvailable()) await requestReview();
    } catch {
      // Nobody asked for a review here.
    }
  }

  isInvalidEnvironment(): boolean {
    return this.environment === undefined || this.environment === TaskEnvironment.memory;
  }
}
