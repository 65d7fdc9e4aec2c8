/*
 * Keeps the targets one client listens to and reports on them through its channel. `receive` adds
 * and removes targets, and `update` runs when `Documents` reports changes. Both adding and
 * updating look the target up anew through `GuardedDocuments`, so the rules are asked each time,
 * and send only the difference from `sent`. A new target gets ADD, perhaps RESET, its documents,
 * CURRENT and a snapshot, in this order. A target that fails is removed with its cause, and the
 * others go on.
 */
import { z } from 'zod';
import type { Caller } from '../../backend';
import type { DocumentChange, Documents } from '../../database/Documents';
import { checkDocumentPath } from '../../database/documentPaths';
import type { Query } from '../../database/Query';
import { collectionOf, type StoredDocument } from '../../database/StoredDocument';
import { parse } from '../http/parse';
import { RequestError } from '../../RequestError';
import type { Channel, Conversation } from './Channel';
import type { GuardedDocuments } from './GuardedDocuments';
import { nameOf, pathOf } from './names';
import { querySchema } from './parseQuery';
import { wireDocument } from './wireDocument';

/**
 * Checks little more than the id and lets the other fields of `addTarget` through. A subject that
 * can't be parsed is then refused under its id in `add`, instead of failing the whole message.
 */
const requestSchema = z.union([
  z.object({
    addTarget: z.looseObject({
      targetId: z.int(),
      resumeToken: z.string().optional(),
      readTime: z.string().optional(),
    }),
  }),
  z.object({ removeTarget: z.int() }),
]);

/**
 * The tuple takes exactly one document for a target, neither none nor several.
 */
const subjectSchema = z.union([
  z.object({ query: querySchema }),
  z
    .object({ documents: z.object({ documents: z.tuple([z.string()]) }) })
    .transform(({ documents }) => ({ path: checkDocumentPath(pathOf(documents.documents[0])) })),
]);

type AddTarget = Extract<z.infer<typeof requestSchema>, { addTarget: unknown }>['addTarget'];

/** What a client listens to: one document or a query. */
interface Target {
  id: number;
  subject: { path: string } | { query: Query };
  /** The version of each document that the client has. */
  sent: Map<string, string>;
}

/** Tells a client what it listens to, first as it is and then each change. */
export class ListenConversation implements Conversation {
  private readonly targets = new Map<number, Target>();
  private readonly stopObserving: () => void;

  constructor(
    private readonly channel: Channel,
    private readonly documents: Documents,
    private readonly guarded: GuardedDocuments,
    private readonly caller: () => Caller,
  ) {
    this.stopObserving = documents.observe((changes, version) => this.update(changes, version));
  }

  receive(message: unknown): void {
    const request = parse(requestSchema, message);
    if ('addTarget' in request) {
      this.add(request.addTarget);
      return;
    }
    // An unknown id is confirmed as well.
    this.targets.delete(request.removeTarget);
    this.sendTargetChange('REMOVE', request.removeTarget);
  }

  end(): void {
    // Otherwise `Documents` would go on calling `update` for a channel that is closed.
    this.stopObserving();
  }

  private add(request: AddTarget): void {
    const id = request.targetId;
    try {
      const target = { id, subject: parse(subjectSchema, request), sent: new Map() };
      // Comes before ADD is sent, so a target that the rules or a missing index refuse gets only
      // the REMOVE.
      const found = this.find(target);
      this.sendTargetChange('ADD', id);
      // A client that comes back forgets what it had and gets everything anew.
      if (request.resumeToken || request.readTime) this.sendTargetChange('RESET', id);
      const version = this.documents.nextVersion();
      this.sendDifference(target, found, version);
      // Kept only after its documents were found and sent, with `sent` filled, so that `update`
      // has something to compare with. An id that is used again replaces its former target.
      this.targets.set(id, target);
      this.sendTargetChange('CURRENT', id, resumption(version));
      this.sendSnapshot(version);
    } catch (error) {
      this.refuse(id, error);
    }
  }

  private update(changes: DocumentChange[], version: string): void {
    let hasNews = false;
    for (const target of this.targets.values()) {
      if (!changes.some(({ path }) => concerns(target, path))) continue;
      try {
        // The call stands before `||` on purpose: the other way round, the first target with news
        // would keep all later ones from being sent theirs.
        hasNews = this.sendDifference(target, this.find(target), version) || hasNews;
      } catch (error) {
        // A change can make the rules refuse what they allowed before. The target then ends here,
        // and deleting from a Map during its own loop is allowed.
        this.targets.delete(target.id);
        this.refuse(target.id, error);
      }
    }
    if (hasNews) this.sendSnapshot(version);
  }

  /**
   * Asks for the caller at every look, not once for the conversation.
   */
  private find({ subject }: Target): StoredDocument[] {
    if ('query' in subject) return this.guarded.find(subject.query, this.caller());
    const document = this.guarded.get(subject.path, this.caller());
    return document ? [document] : [];
  }

  /** Sends what the client doesn't have yet, and what it has too much; true if there was any. */
  private sendDifference(target: Target, found: StoredDocument[], version: string): boolean {
    // If the client has a at version 1 and b at 1, and a at 2 and c at 1 are found, then a and c
    // are news, b is gone, and `sent` becomes a at 2 and c at 1.
    const versions = new Map(found.map(({ path, updateTime }) => [path, updateTime]));
    const news = found.filter(({ path, updateTime }) => target.sent.get(path) !== updateTime);
    const gone = [...target.sent.keys()].filter((path) => !versions.has(path));
    for (const path of gone) this.sendRemoval(target.id, path, version);
    for (const document of news) {
      const change = { document: wireDocument(document), targetIds: [target.id] };
      this.channel.send({ documentChange: change });
    }
    target.sent = versions;
    return news.length + gone.length > 0;
  }

  /** A document may have left the query and still exist. */
  private sendRemoval(id: number, path: string, version: string): void {
    const removedTargetIds = [id];
    const document = this.documents.get(path);
    if (document) {
      const change = { document: wireDocument(document), removedTargetIds };
      this.channel.send({ documentChange: change });
    } else {
      const deletion = { document: nameOf(path), readTime: version, removedTargetIds };
      this.channel.send({ documentDelete: deletion });
    }
  }

  private refuse(id: number, error: unknown): void {
    const { code, message } = RequestError.from(error);
    // The cause sets this apart from the REMOVE that confirms a client's own request.
    this.sendTargetChange('REMOVE', id, { cause: { code, message } });
  }

  private sendTargetChange(targetChangeType: string, id: number, more: object = {}): void {
    this.channel.send({ targetChange: { targetChangeType, targetIds: [id], ...more } });
  }

  /** Only this makes the client show what it was sent before. */
  private sendSnapshot(version: string): void {
    this.channel.send({ targetChange: resumption(version) });
  }
}

/**
 * Coarse for queries: any change in the collection counts, even to a document that doesn't match.
 * `sendDifference` then finds nothing to send, and no snapshot follows.
 */
function concerns({ subject }: Target, path: string): boolean {
  return 'query' in subject
    ? subject.query.collection === collectionOf(path)
    : subject.path === path;
}

/**
 * The token is just the version in base64. When one comes back, `add` looks only at whether it is
 * there and never reads it.
 */
function resumption(version: string) {
  return { readTime: version, resumeToken: Buffer.from(version).toString('base64') };
}
