import { parseList } from '@/data/models/ModelParser';
import { readQuery } from '@/platform/cloud/documents';
import type { DocumentQuery, FoundDocument } from '@/platform/cloud/documents.types';
import type { BaseService } from './BaseService';
import type { ParseItem } from './ListChanges';

export interface Page<Item> {
  /** In the backend's order. */
  items: Item[];
  isLast: boolean;
}

interface Position {
  lastDocument: FoundDocument | null;
}

/** A list that is read once, page by page, and not listened to. */
export class OneShotList<Item, Request = unknown> {
  /** The next page begins behind this document. */
  private position: Position = { lastDocument: null };

  constructor(
    private readonly service: BaseService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
    /** Null where there is nothing to look for. */
    private readonly queryOf: (request: Request) => DocumentQuery | null,
  ) {}

  readonly fetchPage = (request: Request & { limit: number }): Promise<Page<Item>> => {
    const query = this.queryOf(request);
    const nothing = { items: [], isLast: true };
    if (!query) return Promise.resolve(nothing);
    const { limit } = request;
    return this.service.ask(this.operation, nothing, async () => {
      // An answer that comes after a reset moves a position that nobody uses any more.
      const { position } = this;
      const documents = await readQuery({ ...query, limit, startAfter: position.lastDocument });
      position.lastDocument = documents.at(-1) ?? null;
      // Who tells items apart needs an id, also where a document has none of its own.
      const data = documents.map(({ id, data }) => data && { uuid: id, ...data });
      return { items: parseList(data, this.parse), isLast: documents.length < limit };
    });
  };

  /** The next page is the first one again. */
  readonly reset = (): void => {
    this.position = { lastDocument: null };
  };
}
