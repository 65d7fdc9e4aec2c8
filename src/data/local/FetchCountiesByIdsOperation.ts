import type { CountyTaskModels } from '@/data/services/counties/CountyTaskModels';
import { CountiesOperation } from './CountiesOperation';

export class FetchCountiesByIdsOperation extends CountiesOperation<CountyTaskModels.FetchCountiesByIds.Request> {
  protected override query() {
    const { ids } = this.model;
    const places = ids.map(() => '?').join(', ');
    return {
      statement: `SELECT * FROM counties WHERE uuid IN (${places}) ORDER BY rowid`,
      values: ids,
    };
  }
}
