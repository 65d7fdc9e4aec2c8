import { parseList } from '@/data/models/readers';
import { readQuery } from '@/platform/cloud/documents';
import type { DocumentQuery, FoundDocument } from '@/platform/cloud/documents.types';
import type { CloudService } from './CloudService';
import type { ParseItem } from './ListChanges';

interface Position {
  lastDocument: FoundDocument | null;
}

/** The pages of a list that is read once and not listened to. */
export class OneShotPages<Item> {
  /** The next page begins behind this document. */
  private position: Position = { lastDocument: null };

  constructor(
    private readonly service: CloudService,
    /** Under which failures are logged. */
    private readonly operation: string,
    private readonly parse: ParseItem<Item>,
  ) {}

  fetchPage(query: Omit<DocumentQuery, 'startAfter'>): Promise<Item[]> {
    return this.service.ask(this.operation, [], async () => {
      // An answer that comes after a reset moves a position that nobody uses any more.
      const { position } = this;
      const documents = await readQuery({ ...query, startAfter: position.lastDocument });
      position.lastDocument = documents.at(-1) ?? null;
      const data = documents.map((document) => document.data);
      return parseList(data, this.parse);
    });
  }

  /** The next page is the first one again. */
  reset(): void {
    this.position = { lastDocument: null };
  }
}
