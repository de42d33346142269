import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import type { Repeater } from '#ui/widgets/Repeater';
import type { BattleMAInfoVo, ImmortalInfo } from '../../../sim/data/BattleInitInfo';
import { BattlePartnerHeadItem } from '../../../view/hud/heads/BattlePartnerHeadItem';
import { RoundBattleUIRoom } from '../../../view/hud/RoundBattleUIRoom';
import type { RoundActor } from '../../../view/round/RoundActor';
import { NvNUnitManager } from '../NvNUnitManager';

/** The heads are below those of the helpers, at the edges of the screen. */
const AVATARS = { wtop: 312, w: 72, anchorY: 1, gap: 4, scale: 0.85 } as const;
/** Keeps the names of martial arts between the heads of both sides. */
const SHOUT = { x: 142, scale: 0.84 };

const NvNBattleUIRoomH = bind(RoundBattleUIRoom, {
  attackAvatarWrapBox: repeat(() => BattlePartnerHeadItem, { ...AVATARS, x: -324 }),
  defendAvatarWrapBox: repeat(() => BattlePartnerHeadItem, { ...AVATARS, x: 324 }),
});

/** The HUD of the shown pair of fighters, with the heads of all others. */
@component('NvNBattleUIRoom')
export class NvNBattleUIRoom extends NvNBattleUIRoomH {
  override onInit(): void {
    super.onInit();
    this.attackHanZhaoView.scaleXY(SHOUT.scale, SHOUT.scale).x = -SHOUT.x;
    this.enemyHanZhaoView.scaleXY(SHOUT.scale, SHOUT.scale).x = SHOUT.x;
    // Keeps the flying names in front of the heads.
    this.addChildLast(this.attackHanZhaoView);
    this.addChildLast(this.enemyHanZhaoView);
  }

  override changePlayerInfo(): void {
    super.changePlayerInfo();
    const { room } = this;
    if (!(room?.unitMgr instanceof NvNUnitManager)) return;
    const { attackPlayer, enemyPlayer, attackPlayerList, defendPlayerList } = room.unitMgr;
    this.showOthers(this.attackAvatarWrapBox, attackPlayerList, attackPlayer);
    this.showOthers(this.defendAvatarWrapBox, defendPlayerList, enemyPlayer);
    this.cards.setData(attackPlayer);
    this.bottomBtnBox.angerBox.updateAnger();
    for (const heads of [this.dartBox, this.partnerView, this.immortalView]) heads.setData(room);
  }

  /** Shows the skill names of the shown pair only, as nobody could read those of ten fighters. */
  override updateSkillView(info: BattleMAInfoVo, isAttacker: boolean, unitId?: string): void {
    if (this.isShown(unitId)) super.updateSkillView(info, isAttacker);
  }

  override flashHelper(skillId: string, isAttacker: boolean, unitId: string): void {
    const master = this.room?.unitMgr.getActorById(unitId)?.attached.belongToActor;
    if (this.isShown(master?.unitId ?? unitId)) super.flashHelper(skillId, isAttacker, unitId);
  }

  /** Shows no portrait: it would cover the fighters at the edge, and with ten immortals nearly always. */
  override immortalHanZhao(info: ImmortalInfo): void {
    this.immortalView.playImmortal(info);
  }

  private isShown(unitId: string | undefined): boolean {
    const { attackPlayer, enemyPlayer } = this.room?.unitMgr ?? {};
    return unitId === attackPlayer?.unitId || unitId === enemyPlayer?.unitId;
  }

  private showOthers(
    box: Repeater<BattlePartnerHeadItem>,
    actors: readonly RoundActor[],
    shown: RoundActor | null,
  ): void {
    box.show(
      actors.filter((actor) => actor !== shown),
      (item, actor) => item.setData(actor),
    );
  }
}
