import type { Id } from '../core/sameId';
import type { BattleMAUploadVo } from '../data/BattleRecords';
import type { Point2D } from '../data/Point2D';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from './SHUnit';

/** One fighter of a side: the units of one player, and the results of each martial art. */
export class SHFighter {
  playerUnit: SHUnit | null = null;
  private arts = new Map<string, BattleMAUploadVo>();

  get position(): Point2D | undefined {
    return this.playerUnit?.position;
  }

  /** Creates one record for each martial art among the skills. */
  init(skills: readonly SHSkill[]): void {
    this.arts.clear();
    for (const skill of skills) {
      const info = skill.maSkillInfo;
      if (!info) continue;
      this.arts.set(`${info.baseId}`, {
        _cls_: 'battle.model.upload.BattleMAUploadVo',
        maId: info.baseId,
        damage: 0,
        recover: 0,
        breakSkillTimes: 0,
        dodgeTimes: 0,
        useSkillTimes: 0,
        actionMills: skill.skillCfg.afterTime,
      });
    }
  }

  /** A positive value is healing, and a negative one damage. Unknown martial arts are ignored, here and below. */
  changeOtherHp(maId: Id | null, value: number): void {
    const art = this.arts.get(`${maId}`);
    if (!art) return;
    if (value > 0) art.recover += value;
    else art.damage -= value;
  }

  breakSkill(maId: Id | null): void {
    const art = this.arts.get(`${maId}`);
    if (art) art.breakSkillTimes++;
  }

  dodge(maId: Id | null): void {
    const art = this.arts.get(`${maId}`);
    if (art) art.dodgeTimes++;
  }

  useSkill(maId: Id | null): void {
    const art = this.arts.get(`${maId}`);
    if (art) art.useSkillTimes++;
  }

  /** Numeric ids come first, ascending, because the server compares the lists in this order. */
  getMAUploadVos(): BattleMAUploadVo[] {
    return Object.values(Object.fromEntries(this.arts));
  }
}
