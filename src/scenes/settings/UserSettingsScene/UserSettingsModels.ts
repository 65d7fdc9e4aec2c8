import { fill } from '@/core/helpers/fill';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { userSettingsGroups, type UserSettingsRow } from './userSettingsGroups';

export namespace UserSettingsModels {
  export class Model {
    readonly groups = userSettingsGroups.map(({ title, rows }) => ({
      title,
      rows: rows.map(newCell),
    }));
  }

  function newCell(row: UserSettingsRow) {
    const isDestructive = row.ending !== undefined && row.question.isDestructive;
    return fill(new TextDisclosureCell.Model(row.text, row), { isDestructive });
  }
}
