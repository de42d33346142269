import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { EquipmentSkillGroupConfigLO } from '#tables/gear/EquipmentSkillGroupConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { repeat, title } from '#ui/layout/pieces';
import type { EquipmentVoData } from '../EquipmentVoData';
import { skillOf } from '../soulAttrs';
import { EquipmentEntryNameItem } from './EquipmentEntryNameItem';

const EquipmentPreViewEntriesWinH = bind(
  CBaseWin,
  { titleTF: title('词条预览'), preViewEntriesBox: repeat(() => EquipmentEntryNameItem, { gap: 0 }) },
  { w: 560 },
);

/** What a kind of soul can roll: in the random entry at an index, or without one as its skill. */
@component('EquipmentPreViewEntriesWin')
export class EquipmentPreViewEntriesWin extends EquipmentPreViewEntriesWinH {
  override onRefresh(soul: EquipmentVoData, index?: number): void {
    const names = index === undefined ? skillNames(soul) : attrNames(soul, index);
    this.preViewEntriesBox.show([...new Set(names)], (item, name) => {
      item.nameTF.text = name;
    });
    fitView(this.node);
  }
}

function skillNames(soul: EquipmentVoData): string[] {
  const rows = EquipmentSkillGroupConfigLO.getMulti(['group'], [soul.lo?.skillGroupId ?? 0]);
  return rows.flatMap(({ skillTag2Lv }) => skillOf(skillTag2Lv)?.name ?? []);
}

function attrNames(soul: EquipmentVoData, index: number): string[] {
  const rows = soul.attrDepLosByIndex(index);
  const names = rows.map(({ attrName }) => PlayValuesLO.get(attrName)?.proName ?? '');
  const unknown = rows[names.indexOf('')];
  if (unknown) App.log.warn(`表EquipmentAttrDepotConfig${unknown.id}配置解析错误`);
  return unknown ? [] : names;
}
