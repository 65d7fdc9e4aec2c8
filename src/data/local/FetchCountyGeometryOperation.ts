import type { County } from '@/data/models/County';
import type { CountyTaskModels } from '@/data/services/counties/CountyTaskModels';
import { toCounty } from './readRows';
import { SQLiteOperation } from './SQLiteOperation';

export class FetchCountyGeometryOperation extends SQLiteOperation<
  CountyTaskModels.FetchCountyGeometry.Request,
  { county: County }
> {
  protected override query() {
    return { statement: 'SELECT * FROM counties WHERE uuid = ?', values: [this.model.id] };
  }

  protected override parse([row]: SQLiteOperation.Rows) {
    return { county: toCounty(row) };
  }
}
