import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat } from '#ui/layout/pieces';
import type { SuitRow } from '../model/equipRows';
import type { SuitInfo } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipSuitRowItem } from './MartialArtsEquipSuitRowItem';

const MartialArtsEquipSuitItemH = bind(
  CBaseView,
  {
    suitNameTF: label('', { w: 448, color: Look.cinnabar, align: 'left' }),
    attrBox: repeat(() => MartialArtsEquipSuitRowItem, { w: 448, gap: 4 }),
  },
  { w: 448, gap: 4 },
);

/** A suit: how much of it is worn, and what that gives. */
@component('MartialArtsEquipSuitItem')
export class MartialArtsEquipSuitItem extends MartialArtsEquipSuitItemH {
  show({ num, total, los }: SuitInfo): void {
    this.suitNameTF.text = `${los[0]?.name ?? ''}(${num}/${total})`;
    this.attrBox.show(los, (item, row) => item.show(row, num));
    fitView(this.node);
  }

  /** Shows the suit for a reward, as if that piece alone were worn. */
  showTips(rows: readonly SuitRow[]): void {
    const last = rows.at(-1);
    if (last) this.show({ num: 1, total: last.num, los: rows });
  }
}
