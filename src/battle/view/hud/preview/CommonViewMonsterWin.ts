import { component } from '#engine/scene/ClassRegistry';
import type { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { UIUtil } from '#ui/UIUtil';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import { BossPortrait } from './BossPortrait';
import { CommonViewMonsterWinH } from './CommonViewMonsterWin.h';

const ART_SCALE = 0.9;

/** The details of an enemy: figure, name, strength and martial arts. */
@component('CommonViewMonsterWin')
export class CommonViewMonsterWin extends CommonViewMonsterWinH {
  private portrait: BossPortrait | undefined;
  private readonly artItems: MainBossSkillItem[] = [];
  private monsterId = 0;

  static override openUI(monsterId: number, layer: LayerTypeValue = LayerType.UI): void {
    App.gui.openUI(CommonViewMonsterWin, layer, false, undefined, null, monsterId);
  }

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRoleBox);
  }

  override regView(): void {
    followReconnection(this, () => this.onRefresh(this.monsterId));
  }

  override onRefresh(monsterId: number): void {
    this.monsterId = monsterId;
    this.bossNameTF.text = '';
    this.fightTF.text = '查探中……';
    this.bossSkillBox.visible = false;
    void this.showMonster(monsterId);
  }

  private async showMonster(monsterId: number): Promise<void> {
    const monster = await this.portrait?.showMonster(monsterId);
    if (!monster) return;
    this.bossNameTF.text = monster.name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(monster.lineup.fighterModelInfo.fight)}`;
    this.showBossSkill(monster.lineup.maInfoVos ?? []);
  }

  private showBossSkill(arts: readonly BattleMAInfoVo[]): void {
    const { content } = this.skillsPanel;
    this.bossSkillBox.visible = arts.length > 0;
    if (!content) return;
    UIUtil.simpleReuse(content, this.artItems, this.bossSkillItemPrefab, arts, (item: MainBossSkillItem) =>
      item.scaleXY(ART_SCALE, ART_SCALE).setData(),
    );
    this.skillsPanel.scrollToLeft();
  }
}
