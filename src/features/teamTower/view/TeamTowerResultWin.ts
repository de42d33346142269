import type { BaseBattleResultConfig } from '#battle/view/results/BaseBattleResultConfig';
import { BattleFailScene } from '#battle/view/results/view/BattleFailScene';
import { BattleVictoryScene } from '#battle/view/results/view/BattleVictoryScene';
import { component } from '#engine/scene/ClassRegistry';
import { TeamHeads } from '#features/team/view/TeamHeads';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { TowerFight } from '../TeamTowerModule';

/** "芦花前寨: 浅滩", and who was there. */
@component('TeamDungeonBattleResultInfoView')
class TeamDungeonBattleResultInfoView extends TeamHeads {
  onSetResult({ aditionData }: BaseBattleResultConfig): void {
    const { level, team, difficultyName } = (aditionData as TowerFight | undefined) ?? {};
    this.show(team, `${level?.name ?? ''}: ${difficultyName ?? ''}`);
  }
}

/** A level is taken. It counts down to the captain's next challenge. */
@component('TeamTowerResultWin')
export class TeamTowerResultWin extends bind(BattleVictoryScene, {
  headsView: view(() => TeamDungeonBattleResultInfoView),
}) {
  protected override readonly countdownSeconds = 4;
  protected override readonly secondsToNext = (second: number) => `${second}秒后自动下一关，点击空白处返回`;

  override onInit(): void {
    super.onInit();
    this.templateView.viewBox.addChildAt(this.headsView.node, 0);
  }
}

@component('TeamTowerFailWin')
export class TeamTowerFailWin extends bind(BattleFailScene, {
  headsView: view(() => TeamDungeonBattleResultInfoView),
}) {
  override onInit(): void {
    super.onInit();
    this.templateView.viewBox.addChildAt(this.headsView.node, 0);
  }

  override onRefresh(): void {
    if (this.config) this.headsView.onSetResult(this.config);
    super.onRefresh();
  }
}
