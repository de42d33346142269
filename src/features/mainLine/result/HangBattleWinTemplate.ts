import { type HangBlock, HangModule } from '#battle/modes/hang/HangModule';
import type { BaseBattleResultConfig } from '#battle/view/results/BaseBattleResultConfig';
import { BattleWinTemplate } from '#battle/view/results/view/BattleWinTemplate';
import { BRIGHT_GOLD } from '#battle/view/results/view/pieces';
import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { column, template, title } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { HangEffItem } from './HangEffItem';

const HangBattleWinTemplateH = bind(BattleWinTemplate, {
  boxItem: column(
    { x: 0, y: 0, w: 480, gap: 8, live: true },
    {
      effTF: title('', { size: TypeSize.large, color: BRIGHT_GOLD }),
    },
  ),
  effItem: template(() => HangEffItem),
});

/** The block whose boss has just fallen. The model hears of it when the result closes, or earlier by new login data. */
export function beatenBlock({ aditionData }: BaseBattleResultConfig): HangBlock {
  return HangBlocksSettingLO.get(aditionData) ?? HangModule.ins.showBlockLO();
}

/** A victory on the main line: under its rewards, how much more the idle battle yields from now on. */
@component('HangBattleWinTemplate')
export class HangBattleWinTemplate extends HangBattleWinTemplateH {
  private readonly items: HangEffItem[] = [];

  override onInit(): void {
    super.onInit();
    this.viewBox.addChildLast(this.boxItem);
  }

  override setData(config: BaseBattleResultConfig): void {
    const beaten = beatenBlock(config);
    const before = HangBlocksSettingLO.getMultiOne(['nextId'], [beaten.id]);
    this.effTF.text = `— 通关${beaten.lvName} · 挂机收益 —`;
    UIUtil.simpleReuse(
      this.boxItem,
      this.items,
      this.effItem,
      beaten.idleEnemyReward?.list ?? [],
      (item: HangEffItem, index: number) => item.setData(before, beaten, index),
    );
    this.boxItem.getComponent(Layout)?.updateLayout();
    super.setData(config);
  }
}
