import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData, FightSide } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { CrossArenaGlobalSettingLO } from '#tables/arena/CrossArenaGlobalSettingLO';
import { ArenaMsg } from '../ArenaMsg';
import { ArenaNetCmd } from '../ArenaNetCmd';
import { CrossArenaModule } from '../CrossArenaModule';
import type { ArenaRecord } from '../records';

/** Attacks and defences. For a lost defence the player may take revenge, once. */
@component('ArenaRecordWin')
export class ArenaRecordWin extends FightRecordsWin {
  override regView(): void {
    const { GET_CROSSARENA_INFO, ATTACK_MIRROR_ENENY, CROSSARENA_REVENGE } = ArenaMsg;
    this.regViewFun(CrossArenaModule.ins, [GET_CROSSARENA_INFO, ATTACK_MIRROR_ENENY, CROSSARENA_REVENGE], this.refresh);
  }

  override onShow(): void {
    super.onShow();
    CrossArenaModule.ins.readNews();
  }

  /** A new record stands first and moves the others down, so a tap that is on its way was meant for another one. */
  private refresh(): void {
    const [before] = this.recordList.array;
    const [now] = this.records();
    if (before && before.time !== now?.time) ArenaNetCmd.ins.battleLock.holdUntilSeen();
    this.redraw();
  }

  protected records(): FightRecordData[] {
    const { attackRecord, defendRecord } = CrossArenaModule.ins;
    const rows = [
      ...attackRecord.map((record) => ({ record, isAttack: true })),
      ...defendRecord.map((record) => ({ record, isAttack: false })),
    ];
    return rows.sort((a, b) => b.record.time - a.record.time).map(({ record, isAttack }) => rowOf(record, isAttack));
  }
}

function rowOf(record: ArenaRecord, isAttack: boolean): FightRecordData {
  const { id, name, photoId: icon, photoFrameId: iconOutLine, addScore = 0, win, time, reportId } = record;
  const own: FightSide = { player: PlayerModule.ins.vo, note: `积分${StringUtil.signed(addScore)}` };
  const rival: FightSide = { player: { id, name, icon, iconOutLine } };
  const canAvenge = !isAttack && CrossArenaModule.ins.canAvenge(record);
  return {
    sides: isAttack ? [own, rival] : [rival, own],
    isAttackerWin: !!win === isAttack,
    time,
    reports: [reportId],
    extra: canAvenge ? { text: '复仇', onTap: () => avenge(record) } : undefined,
  };
}

function avenge({ uniqueId }: ArenaRecord): void {
  if (CrossArenaGlobalSettingLO.ATTACK_POINT_COST?.isEnough(true)) ArenaNetCmd.ins.revenge(uniqueId);
}
