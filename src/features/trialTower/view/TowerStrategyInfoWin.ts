import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { showEnemyFight } from '#battle/view/hud/preview/showEnemyFight';
import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, column, emptyState, image, label, title, view } from '#ui/layout/pieces';
import type { TowerPasses } from '../records';
import { TowerModule } from '../TowerModule';
import { TowerNetCmd } from '../TowerNetCmd';
import { TowerStrategyInfoItem } from './TowerStrategyInfoItem';

const TowerStrategyInfoWinH = bind(CBaseWin, {
  titleTF: title(''),
  portraitBox: box(
    { w: 560, h: 352 },
    {
      bgImg: image('vista_DJ', { x: 0, y: 0, w: 560, h: 352 }),
      enemyRoleBox: box({ x: 0, y: -128, scale: 1.3 }),
      plateImg: image('ui_plate', { x: 0, y: -148, w: 240, h: 40, stretch: true }),
      fightTF: label('', { x: 0, y: -148, color: Look.gold }),
    },
  ),
  contentBox: column(
    { w: 560, h: 312, gap: 16, justify: 'start' },
    {
      itemOne: view(() => TowerStrategyInfoItem),
      itemTwo: view(() => TowerStrategyInfoItem),
    },
  ),
  emptyView: emptyState('尚无人通关此层', { over: true }),
});

/** The guard of the current floor, and how others got past it. */
@component('TowerStrategyInfoWin')
export class TowerStrategyInfoWin extends TowerStrategyInfoWinH {
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRoleBox);
  }

  override regView(): void {
    followReconnection(this, this.onShow);
  }

  override onShow(): void {
    const { current } = TowerModule.ins;
    this.showPasses({});
    this.emptyView.visible = false;
    if (!current) return;
    this.titleTF.text = `第${current.level}关`;
    void this.showGuard(current.monsterId);
    TowerNetCmd.ins.getTowerLvInfo(current.id, (passes) => this.isValid && this.showPasses(passes ?? {}));
  }

  private async showGuard(monsterId: number): Promise<void> {
    this.fightTF.text = '查探中……';
    const guard = await this.portrait?.showMonster(monsterId);
    if (!guard) return;
    showEnemyFight(this.fightTF, guard.lineup, StringUtil.num2Wan);
  }

  private showPasses({ quickPassInfo, minFightPassInfo }: TowerPasses): void {
    this.itemOne.setData(quickPassInfo, '最快通关：');
    this.itemTwo.setData(minFightPassInfo, '最低战力：');
    this.emptyView.visible = !quickPassInfo && !minFightPassInfo;
  }
}
