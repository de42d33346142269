import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { UIUtil } from '#ui/UIUtil';
import { HangModule } from '../../../modes/hang/HangModule';
import type { MonsterLineup } from '../../../net/records';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import { SpineBattleRoleAnimation } from '../../figure/SpineBattleRoleAnimation';
import { BattleCardFace } from '../cards/BattleCardFace';
import { CommonViewMonsterWinH } from './CommonViewMonsterWin.h';

const CARD_SCALE = 0.9;

/** An enemy at a closer look: figure, name, strength and martial arts. */
@component('CommonViewMonsterWin')
export class CommonViewMonsterWin extends CommonViewMonsterWinH {
  private readonly role = new SpineBattleRoleAnimation();
  private readonly cards: BattleCardFace[] = [];
  private monsterId = 0;

  static override openUI(monsterId: number, layer: LayerTypeValue = LayerType.UI): void {
    App.gui.openUI(CommonViewMonsterWin, layer, false, undefined, null, monsterId);
  }

  override onInit(): void {
    this.role.setToParent(this.enemyRoleBox);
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
    UIUtil.simpleReuse(content, this.cards, this.bossSkillItemPrefab, arts, BattleCardFace);
    for (const [index, art] of arts.entries()) {
      this.cards[index]?.setBattleData(art);
      this.cards[index]?.node.scaleXY(CARD_SCALE, CARD_SCALE);
    }
    this.skillsPanel.scrollToLeft();
  }
}
