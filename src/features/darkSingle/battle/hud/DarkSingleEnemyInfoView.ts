import { BattlePlayerInfoView } from '#battle/view/hud/panels/BattlePlayerInfoView';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';

const LOOK_MS = 200;

const DarkSingleEnemyInfoViewH = bind(BattlePlayerInfoView, {
  countDownTF: label('', { x: 200, y: 24, size: TypeSize.title, color: '#ffe08a', stroke: Look.ink }),
});

/** The panel of the boss, with the seconds that are left to beat it. */
@component('DarkSingleEnemyInfoView')
export class DarkSingleEnemyInfoView extends DarkSingleEnemyInfoViewH {
  setFighterData(boss: RoundActor | null): void {
    this.visible = !!boss;
    if (!boss) return;
    this.setData(boss);
    this.countDown();
  }

  /** The boss has fallen; its actor may soon be used for another unit. */
  stopCountDown(): void {
    this.timer.clear(this, this.countDown);
    this.countDownTF.text = '';
    this.updateAttrInfo();
    this.heroData = null;
  }

  private countDown(): void {
    const leftMs = DarkSingleBattleMgr.ins.bossTimeLeftMs;
    if (leftMs <= 0) return;
    this.countDownTF.text = `${Math.ceil(leftMs / 1000) - 1}`;
    this.timer.once(LOOK_MS, this, this.countDown);
  }
}
