import { App } from '#framework/App';
import { ZhiWawaConfigLO } from '#tables/player/ZhiWawaConfigLO';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import type { PaperDoll } from '#ui/role/PaperDoll';
import { WeaponType } from '#ui/role/WeaponType';

/** By the row of the doll. */
const dolls = new WeakMap<object, PaperDoll>();

/** Tells what a figure is put together from. */
export class PaperDollInfo {
  /** A model is the id of a role skin, or "@" and the id of a doll; only the second gives something. */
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
