import { component } from '#engine/scene/ClassRegistry';
import { TimerMgr } from '#framework/time/TimerMgr';
import { attrChanges } from '#model/attribute/attrChanges';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { milestoneBar } from '#model/claim/pieces';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, row, title, view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const ActivityPiecesH = bind(CBaseWin, {
  titleTF: title('活动'),
  banner: view(() => ActivityBanner, { fill: true }),
  scoreBar: milestoneBar(),
  taskList: list(() => TaskRow, { h: 664 }),
});

const GrowthPiecesH = bind(CBaseWin, {
  titleTF: title('养成'),
  banner: view(() => ActivityBanner, { fill: true }),
  attrList: view(() => AttrChangeList),
  bottomBox: row(
    { fill: true },
    {
      levelBar: milestoneBar({ isUpright: true, h: 520 }),
      cellList: list(() => ClaimableCell, { grid: true, gap: 24, pad: 24 }),
    },
  ),
});

const nothing = () => {};
const things = () => new RewardSOs('0_1_88,2_1001_12,2_1003_1,2_1201_30,2_1302_1').list;
const milestones = (value: number) =>
  things().map((thing, index) => {
    const threshold = 20 * (index + 1);
    const state = claimStateOf(value >= threshold, index === 0);
    return { threshold, prize: { reward: index === 4 ? 'big_locked-chest' : thing, state, onClaim: nothing } };
  });

@component('ActivityPieces')
class ActivityPieces extends ActivityPiecesH {
  override onShow(): void {
    const endTime = TimerMgr.time + 200_000_000;
    const bestReward = things()[2];
    this.banner.show({
      title: '洞庭论剑',
      slogan: '七日之约，绝学相赠',
      color: 'red',
      emblem: 'dragon-head',
      bestReward,
      endTime,
    });
    this.scoreBar.show(50, milestones(50));
    const task = { progress: 3, total: 5, rewards: things().slice(0, 2), onClaim: nothing };
    this.taskList.array = [
      { ...task, text: '在擂台挑战5次', state: ClaimState.CLAIMABLE },
      { ...task, text: '参悟功法5次', state: ClaimState.UNREACHED, rewards: things(), onGo: nothing },
      { ...task, text: '累计获得铜钱20万', state: ClaimState.UNREACHED, progress: 123_456, total: 200_000 },
      { ...task, text: '登录5天', state: ClaimState.CLAIMED },
    ] satisfies TaskRowData[];
  }
}

@component('GrowthPieces')
export class GrowthPieces extends GrowthPiecesH {
  override onShow(): void {
    this.banner.show({ title: '藏经阁', slogan: '天下武学，尽在此间', color: 'blue', emblem: 'scroll-unfurled' });
    const attrs = (attack: number, life: number) => [
      { type: 'ATTACK', value: attack },
      { type: 'HP', value: life },
    ];
    this.attrList.array = [
      { name: '等级', now: '9', next: '10' },
      ...attrChanges(attrs(1280, 900), attrs(1460, 880)),
      { name: '品阶', now: '十阶' },
    ];
    this.levelBar.show(70, milestones(70));
    const states = [ClaimState.LOCKED, ClaimState.UNREACHED, ClaimState.CLAIMABLE, ClaimState.CLAIMED];
    this.cellList.array = states.map((state) => ({ reward: things()[1], state, onClaim: nothing }));
  }
}

export const sample: Sample = async ({ login }) => {
  await login();
  ActivityPieces.openUI();
};
