import { component } from '#engine/scene/ClassRegistry';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { lateModel } from '../../lateModel';
import { ChoiceRow } from './ChoiceRow';

interface Owned {
  getSatisfyGemsNum(key: string): number;
  getGemstoneVosByType(key: string): readonly { id: number; isDoubleAttr: boolean }[];
}

interface Selection {
  compositePut(slot: number, id: number, isDoubleAttr: boolean): void;
}

/** Gemstones of one type and level. A tap puts one of them into the slot. */
@component('GemstoneCompositeSelectItem')
export class GemstoneCompositeSelectItem extends ChoiceRow {
  /** The type, "|" and the level. */
  declare dataSource: string;
  private slot = -1;

  setData(slot: number): void {
    this.slot = slot;
    const count = this.owned?.getSatisfyGemsNum(this.dataSource) ?? 0;
    this.visible = count > 0;
    const [type = '', level = ''] = this.dataSource.split('|');
    const kind = GemstoneConfigLO.getMultiOne(['type'], [type]);
    const row = kind && GemstoneLevelConfigLO.getMultiOne(['baseId', 'level'], [kind.id, Number(level)]);
    if (!row) return;
    this.iconImg.skin = row.img;
    this.nameTF.text = `${row.level}级${row.name}`;
    this.hasNumTF.text = `拥有：${count}`;
  }

  protected override choose(): void {
    const last = this.owned?.getGemstoneVosByType(this.dataSource)?.at(-1);
    if (this.slot === -1 || !last) return;
    lateModel<Selection>('EquipGemstoneSelectMgr')?.compositePut(this.slot, last.id, last.isDoubleAttr);
  }

  private get owned(): Owned | undefined {
    return lateModel<Owned>('EquipGemstoneModel');
  }
}
