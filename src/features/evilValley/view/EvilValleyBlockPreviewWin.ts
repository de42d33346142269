import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import { LineupModule } from '#features/lineup/LineupModule';
import { LineupUtil } from '#features/lineup/LineupUtil';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { CostList } from '#model/cell/CostList';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, column, image, label, repeat, stack, title, view } from '#ui/layout/pieces';
import type { EvilValleyBlockVoData } from '../EvilValleyBlockVoData';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyMsg } from '../EvilValleyMsg';
import { EvilValleyNetCmd } from '../EvilValleyNetCmd';
import { ValleyPreset } from '../ValleyPreset';
import { EvilValleyRewardStrip } from './EvilValleyRewardStrip';

const GoalLineH = bind(
  CBaseView,
  { starImg: image('', { w: 32, h: 32 }), goalTF: label('', { w: 480, align: 'left' }) },
  { flow: 'row', gap: 12, w: 528, h: 40 },
);

/** What earns a star. */
@component('EvilValleyGoalLine')
class EvilValleyGoalLine extends GoalLineH {}

const EvilValleyBlockPreviewWinH = bind(CBaseWin, {
  blockTF: title(''),
  portraitBox: box(
    { w: 560, h: 336 },
    {
      bgImg: image('evil_valley_den', { x: 0, y: 0, w: 560, h: 336 }),
      modelBox: box({ x: 0, y: -112, scale: 1.5 }),
      fightBox: backed(
        stack({ x: 0, y: -140, w: 320, h: 40 }, { fightTF: label('', { w: 304, color: Look.gold }) }),
        LookPicture.plate,
      ),
    },
  ),
  conditionBox: repeat(() => EvilValleyGoalLine, { w: 528, h: 128, gap: 4 }),
  rewardStrip: view(() => EvilValleyRewardStrip, { w: 544 }),
  bottomBox: column(
    { gap: 8 },
    { attackCost: view(() => CostList), attackBtn: button('挑战', { main: true, w: 240 }) },
  ),
});

/** One enemy before the battle: who he is, what earns the stars, and what he guards. */
@component('EvilValleyBlockPreviewWin')
export class EvilValleyBlockPreviewWin extends EvilValleyBlockPreviewWinH {
  private blockId = 0;
  private portrait: BossPortrait | undefined;

  override regView(): void {
    this.regViewFun(EvilValleyModule.ins, EvilValleyMsg.CHALLENGE_FINISH, this.showBlock);
  }

  override onShow(): void {
    this.addClick(this.attackBtn, this.attack);
  }

  override onRefresh(blockId: number): void {
    this.blockId = blockId;
    this.showBlock();
    void this.showMonster();
  }

  getAttackBtn() {
    return this.attackBtn;
  }

  private get block(): EvilValleyBlockVoData | undefined {
    return EvilValleyModule.ins.getBlock(this.blockId);
  }

  private showBlock(): void {
    const { block } = this;
    if (!block) return;
    this.blockTF.text = block.name;
    this.conditionBox.show(block.goals, ({ starImg, goalTF }, { text, isMet }) => {
      starImg.skin = isMet ? 'img_common_xx02' : 'img_common_xx01';
      goalTF.text = text;
      goalTF.fontColor = isMet ? Look.jade : Look.ink;
    });
    this.rewardStrip.showBlock(block, true);
    this.attackCost.setCosts(block.lo.costItems);
  }

  private async showMonster(): Promise<void> {
    this.fightBox.visible = false;
    this.portrait ??= new BossPortrait(this.modelBox);
    const shown = await this.portrait.showMonster(this.block?.lo.monsterId ?? 0);
    if (!shown) return;
    this.fightBox.visible = true;
    this.fightTF.text = `推荐战力:${StringUtil.num2Wan(shown.lineup.fighterModelInfo.fight)}`;
  }

  /** A player without a lineup makes one first. */
  private async attack(): Promise<void> {
    const { blockId } = this;
    const canPay = () => this.block?.lo.costItems?.isEnough(true) ?? true;
    if (!canPay()) return;
    if (LineupModule.ins.isEmpty()) {
      await LineupUtil.openLineup(ValleyPreset, { confirmText: '挑战' });
      if (LineupModule.ins.isEmpty()) {
        App.tips.toast('阵容中尚无功法，无法出战');
        return;
      }
      if (!canPay()) return;
    }
    EvilValleyNetCmd.ins.attack(blockId);
    this.closeSelf();
  }
}
