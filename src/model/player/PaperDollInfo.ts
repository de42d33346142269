import { App } from '#framework/App';
import { ZhiWawaConfigLO } from '#tables/player/ZhiWawaConfigLO';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import type { PaperDoll } from '#ui/role/PaperDoll';
import { WeaponType } from '#ui/role/WeaponType';

/** Dolls that are put together already, by their table row. */
const dolls = new WeakMap<object, PaperDoll>();

/** Puts together the parts of a paper doll. */
export class PaperDollInfo {
  /** The doll for a model's id. Only "@" and a number name a doll; any other id is a role skin, and gives undefined. */
  static getInfo(model: string | number | null | undefined): PaperDoll | undefined {
    const row = `${model}`.startsWith('@') ? ZhiWawaConfigLO.get(`${model}`.slice(1)) : undefined;
    if (!row?.head || !row.body) return undefined;
    const known = dolls.get(row);
    if (known) return known;
    const head = ZhiWawaSkinConfigLO.get(row.head);
    if (!head?.body) {
      App.log.warn('纸娃娃找不到头', row.head);
      return undefined;
    }
    const spine = row.body.replace(/_T_.*/, '_T');
    const doll: PaperDoll = {
      spine,
      mat: `${spine}_material`,
      uv: `${spine}_bu_jin_uv`,
      skin: `${spine}_${head.body}`,
      touName: row.head,
      wuqi: WeaponType[row.wuqi as keyof typeof WeaponType] ?? WeaponType.dao,
      roleName: row.name,
    };
    dolls.set(row, doll);
    return doll;
  }
}
