import { component } from '#engine/scene/ClassRegistry';
import { EquipModule } from '#features/equip/EquipModule';
import { EquipMsg } from '#features/equip/EquipMsg';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, repeat, title } from '#ui/layout/pieces';

const MainLineEquipOddItemH = bind(
  CBaseView,
  {
    qualityDiImg: image('', { w: 48, h: 48 }),
    nameTF: label('', { grow: true, w: 240, align: 'left', size: TypeSize.large }),
    proTF: label('', { w: 136, align: 'right', size: TypeSize.large }),
  },
  { flow: 'row', frame: 'card', w: 520, h: 80 },
);

/** The chance of one quality. */
@component('MainLineEquipOddItem')
export class MainLineEquipOddItem extends MainLineEquipOddItemH {
  setData(quality: string, chance: number): void {
    const row = EquipQualityConfigLO.get(quality);
    this.qualityDiImg.skin = row?.mainLineIcon ?? '';
    this.nameTF.text = `[${row?.name ?? ''}]`;
    this.nameTF.fontColor = row?.color || Look.ink;
    this.nameTF.stroke = row?.strokeColor ? 2 : 0;
    this.nameTF.strokeColor = row?.strokeColor || Look.ink;
    this.proTF.text = `${Number((100 * chance).toPrecision(5)).toFixed(2)}%`;
  }
}

const MainLineEquipOddWinH = bind(CBaseWin, {
  titleTF: title('装备掉落'),
  oddBox: repeat(() => MainLineEquipOddItem, { w: 520, gap: 8 }),
  buildNumTF: label('', { color: Look.fadedInk }),
});

/** How likely each quality of gear is in the present chapter. */
@component('MainLineEquipOddWin')
export class MainLineEquipOddWin extends MainLineEquipOddWinH {
  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_CHANGE, this.showDailyCap);
  }

  override onShow(): void {
    const { keys: qualities = [], values: weights = [] } = EquipModule.ins.equipChapterLo?.qualityWeight ?? {};
    const total = EquipModule.ins.equipTotalOdd(EquipModule.ins.equipChapterLo) || 1;
    this.oddBox.show(qualities, (item, quality, index) => item.setData(quality, (weights[index] ?? 0) / total));
    this.showDailyCap();
    fitView(this.node);
  }

  private showDailyCap(): void {
    this.buildNumTF.text = `今日掉落上限：${EquipModule.ins.buildNum}/${HangConfigValueLO.DAILY_EQUIP_BUILD_NUM}`;
  }
}
