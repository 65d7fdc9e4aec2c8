/*
 * Keeps whether the user follows a subject and lets them change it. The page first waits for find;
 * later, shouldChange follows at once but asks before it unfollows. Work runs the request and
 * reports its progress, and onChange tells the owner to draw both flags again.
 */
import type { SceneRouter } from '@/navigation/SceneRouter';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm } from '@/ui/shared/alerts/askToConfirm';
import { once } from './once';

/** Whether the user follows what a page is about. */
export class Following {
  isFollowed = false;
  isChanging = false;
  private readonly work: Work;

  constructor(
    private readonly router: SceneRouter,
    private readonly subject: Following.Subject,
    private readonly onChange: () => void,
  ) {
    this.work = new Work(router);
  }

  /** The page waits for it: who follows is never asked to. */
  readonly find = once(async () => {
    this.isFollowed = await this.subject.fetchIsFollowed();
  });

  end() {
    this.work.end();
  }

  shouldChange() {
    if (!this.isFollowed) void this.change();
    else askToConfirm(this.router, this.subject.unfollowQuestion, () => void this.change());
  }

  private change(): Promise<void> {
    // The state is copied before the request, so the same value decides what is asked and what
    // results: true leads to unfollow and then to false.
    const { subject, isFollowed } = this;
    return this.work.do(
      async () => {
        await (isFollowed ? subject.unfollow() : subject.follow());
        // Set after the request has succeeded, so a failed one leaves the old state.
        this.isFollowed = !isFollowed;
      },
      (isChanging) => {
        this.isChanging = isChanging;
        this.onChange();
      },
    );
  }
}

export namespace Following {
  /** A fishing water or somebody else. */
  export interface Subject {
    unfollowQuestion: { title: string; message: string };
    fetchIsFollowed(): Promise<boolean>;
    follow(): Promise<void>;
    unfollow(): Promise<void>;
  }
}
