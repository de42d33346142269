import { component } from '#engine/scene/ClassRegistry';
import type { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { UIUtil } from '#ui/UIUtil';
import { HangModule } from '../../../modes/hang/HangModule';
import type { MonsterLineup } from '../../../net/records';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import { SpineBattleRoleAnimation } from '../../figure/SpineBattleRoleAnimation';
import { CommonViewMonsterWinH } from './CommonViewMonsterWin.h';

const ART_SCALE = 0.9;

/** An enemy at a closer look: figure, name, strength and martial arts. */
@component('CommonViewMonsterWin')
export class CommonViewMonsterWin extends CommonViewMonsterWinH {
  private readonly role = new SpineBattleRoleAnimation();
  private readonly artItems: MainBossSkillItem[] = [];
  private monsterId = 0;

  static override openUI(monsterId: number, layer: LayerTypeValue = LayerType.UI): void {
    App.gui.openUI(CommonViewMonsterWin, layer, false, undefined, null, monsterId);
  }

  override onInit(): void {
    this.role.setToParent(this.enemyRoleBox);
  }

  override regView(): void {
    followReconnection(this, () => this.onRefresh(this.monsterId));
  }

  override onRefresh(monsterId: number): void {
    this.monsterId = monsterId;
    this.bossNameTF.text = '';
    this.fightTF.text = '查探中…';
    this.role.visible = this.bossSkillBox.visible = false;
    void HangModule.ins.getMonsterById(monsterId).then((lineup) => {
      if (this.isValid && this.monsterId === monsterId) this.showMonster(lineup);
    });
  }

  private showMonster({ fighterModelInfo: model, maInfoVos }: MonsterLineup): void {
    const name = RoleSkinConfig.showModel(model, this.role);
    this.role.visible = true;
    this.bossNameTF.text = model.name || name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(model.fight)}`;
    this.showBossSkill(maInfoVos ?? []);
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
