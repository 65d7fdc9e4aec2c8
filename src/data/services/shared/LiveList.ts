import type { Filter } from '@/platform/cloud/documents.types';
import type { Stop } from '@/platform/stop.types';
import type { BaseService } from './BaseService';
import type { ListCallbacks, PageRequest, ParseItem } from './ListChanges';
import { LivePages } from './LivePages';
import { UpdatesListener } from './UpdatesListener';

interface Place {
  /** Absent for a kind of owner that has no such list. */
  collection: string | undefined;
  filters?: Filter[];
}

/** A list that stays current: its pages, and what is created after it was opened. */
export class LiveList<Item, Owner> {
  private readonly pages: LivePages<Item>;
  private readonly updates: UpdatesListener<Item>;

  constructor(
    service: BaseService,
    /** Failures are logged under "fetch…" and "observe…Updates". */
    name: string,
    parse: ParseItem<Item>,
    private readonly placeOf: (owner: Owner) => Place,
  ) {
    this.pages = new LivePages(service, `fetch${name}`, parse);
    this.updates = new UpdatesListener(service, `observe${name}Updates`, parse);
  }

  readonly fetchPage = (request: Owner & PageRequest, callbacks: ListCallbacks<Item>): void => {
    const { date, limit } = request;
    this.pages.fetchPage({ ...this.placeOf(request), date, limit }, callbacks);
  };

  readonly reset = (): void => this.pages.reset();

  readonly observe = (request: Owner & { date: Date }, callbacks: ListCallbacks<Item>): Stop =>
    this.updates.observe({ ...this.placeOf(request), date: request.date }, callbacks);
}
