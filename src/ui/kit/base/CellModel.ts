import { copyFields } from '@/core/helpers/copyFields';

/** What a row shows. A newer model brings it up to date, without taking its row. */
export abstract class CellModel<Cell> {
  cellInterface?: Cell;

  updateWith(other: this | undefined): void {
    copyFields(this, other, { cellInterface: this.cellInterface });
  }
}
