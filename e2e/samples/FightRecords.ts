import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { SocialityModule } from '#features/friends/SocialityModule';
import { PlayerModule } from '#model/player/PlayerModule';
import type { Sample } from '../Sample';

@component('SampleRecordsWin')
class SampleRecordsWin extends FightRecordsWin {
  protected override readonly hint = '保留最近七天，最多保留30条日志';

  protected records(): FightRecordData[] {
    const own = PlayerModule.ins.vo;
    const friends = SocialityModule.ins.getFriends().map(({ data }) => ({ ...data, iconOutLine: data.frameId }));
    const fight = (index: number, isAttacker: boolean, isAttackerWin: boolean): FightRecordData => {
      const notes = isAttackerWin ? ['积分+15', '积分-12'] : ['积分-8', '积分+10'];
      const players = isAttacker ? [own, friends[index]] : [friends[index], own];
      const [attacker, defender] = players.map((player, side) => ({ player, note: notes[side] ?? '' }));
      return {
        sides: [attacker ?? {}, defender ?? {}],
        isAttackerWin,
        heading: `第${9 - index}场`,
        reports: [null],
        extra: !isAttacker && isAttackerWin ? { text: '复仇', onTap() {} } : undefined,
      };
    };
    return [
      fight(2, true, true),
      fight(3, false, true),
      fight(4, true, false),
      { ...fight(5, false, false), sides: [{}, { player: own }], heading: '昨日 21:08' },
      fight(6, true, true),
    ];
  }
}

export const sample: Sample = async ({ login }) => {
  await login();
  await SocialityModule.ins.getFriendList();
  SampleRecordsWin.openUI();
};
