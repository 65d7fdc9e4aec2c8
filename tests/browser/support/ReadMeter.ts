import type { Page } from 'playwright-core';
import { Channel } from '../../../local-backend/protocols/firestore/Channel';

interface Question {
  /** A collection or a document, its ids left out. */
  about: string;
  isAnswered: boolean;
}

interface Request {
  removeTarget?: number;
  addTarget?: {
    targetId: number;
    documents?: { documents: string[] };
    query?: { parent: string; structuredQuery: { from: { collectionId: string }[] } };
  };
}

interface Answer {
  documentChange?: { targetIds?: number[] };
}

/** Counts what the cloud's owner would pay for: documents, and questions that find none. */
export class ReadMeter {
  private reads = new Map<string, number>();
  private readonly open = new Map<Channel, Map<number, Question>>();

  constructor(page: Page) {
    // Those of transactions.
    page.on('request', (request) => {
      if (!request.url().endsWith(':batchGet')) return;
      const { documents }: { documents: string[] } = request.postDataJSON();
      for (const name of documents) this.count(kindOf(name));
    });
    this.listenIn();
  }

  private listenIn() {
    const { receive, send, close } = Channel.prototype;
    const { open } = this;
    const count = (about: string) => this.count(about);
    const questionsOf = (channel: Channel) => {
      const questions = open.get(channel) ?? new Map<number, Question>();
      open.set(channel, questions);
      return questions;
    };
    Channel.prototype.receive = function (number, message) {
      const { addTarget, removeTarget } = message as Request;
      if (addTarget) {
        const about = subjectOf(addTarget);
        questionsOf(this).set(addTarget.targetId, { about, isAnswered: false });
        count(about);
      }
      if (removeTarget) questionsOf(this).delete(removeTarget);
      receive.call(this, number, message);
    };
    Channel.prototype.send = function (message) {
      for (const id of (message as Answer).documentChange?.targetIds ?? []) {
        const question = questionsOf(this).get(id);
        // The first document was counted with its question.
        if (question?.isAnswered) count(question.about);
        if (question) question.isAnswered = true;
      }
      send.call(this, message);
    };
    Channel.prototype.close = function () {
      open.delete(this);
      close.call(this);
    };
  }

  private count(about: string) {
    this.reads.set(about, (this.reads.get(about) ?? 0) + 1);
  }

  get listeners(): number {
    return [...this.open.values()].reduce((sum, { size }) => sum + size, 0);
  }

  /** What was read since the last time, by what it was about. */
  take(): { about: string; count: number }[] {
    const { reads } = this;
    this.reads = new Map();
    return [...reads].map(([about, count]) => ({ about, count }));
  }
}

function subjectOf({ documents, query }: NonNullable<Request['addTarget']>): string {
  return kindOf(
    documents?.documents[0] ?? `${query?.parent}/${query?.structuredQuery.from[0]?.collectionId}`,
  );
}

/** "users/…/catches", whoever the user is. */
function kindOf(name: string): string {
  const [, path = ''] = name.split('/documents/');
  const parts = path.split('/').map((part, index) => (index % 2 === 0 ? part : '…'));
  return parts.join('/');
}
