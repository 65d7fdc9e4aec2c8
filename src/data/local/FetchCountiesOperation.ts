import { CountiesOperation } from './CountiesOperation';

export class FetchCountiesOperation extends CountiesOperation<void> {
  protected override query() {
    return { statement: 'SELECT * FROM counties ORDER BY rowid', values: [] };
  }
}
