import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { CorpsJobUtil } from '../CorpsJobUtil';
import type { CorpsApplicant, CorpsMember } from '../records';

const CorpsMemberRowH = bind(PlayerRow, {
  jobImg: image('', { x: 208, y: 32, w: 120, h: 44, stretch: true }),
  jobTF: label('', { x: 208, y: 32, w: 112, ...ON_PICTURE }),
  stateTF: label('', { x: -144, y: -36, w: 216, size: TypeSize.small, align: 'left' }),
});

/** A member of a guild with their rank; each list adds what it has to say at the lower right. */
export class CorpsMemberRow extends CorpsMemberRowH {
  protected showMember(member: CorpsMember): void {
    const { job, online, loginTime } = member;
    this.showPlayer(playerOf(member));
    this.showJob(job);
    this.stateTF.text = online ? '在线' : DateUtil.getLastOnLineTime1(loginTime, TimerMgr.time, '', '前');
    this.stateTF.color = online ? Look.jade : Look.fadedInk;
  }

  protected showJob(job: string): void {
    this.jobImg.skin = CorpsJobUtil.getJobNameBiaoqian(job);
    this.jobTF.text = CorpsJobUtil.getJobName(job);
  }
}

/** The guild's records name some things otherwise than those of players do. */
export function playerOf<Person extends CorpsApplicant>(person: Person) {
  const {
    photoId = 0,
    icon = photoId,
    frameId = 0,
    iconOutline: iconOutLine = frameId,
    fight: score,
    ...rest
  } = person;
  return { ...rest, icon, iconOutLine, score };
}
