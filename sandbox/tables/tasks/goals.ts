import { BLOCKS } from '../hang/mainLine';
import { numbered } from './plans';
import { REALMS } from './realms';

/** Three tasks lead out of each realm but the last. A player on the main line has done them on the way. */
export const realmTasks = numbered(
  REALMS.slice(1).flatMap(({ playerLevel }, index) => {
    const boundaryId = index + 1;
    const block = BLOCKS.filter(({ level }) => level < playerLevel - 2).at(-1);
    const artLevels = Math.min(9 * 2 ** index, 36);
    return [
      {
        text: `等级达到${playerLevel}级`,
        counts: 'LEVEL',
        complete: playerLevel,
        go: 'MAIN_ENTER',
        rewards: '2_1304_3',
      },
      {
        text: `通关主线${block?.chapter}-${block?.step}`,
        counts: `HANG_BLOCK:${block?.id}`,
        go: 'MAIN_ENTER',
        rewards: `0_1_${50 * boundaryId}`,
      },
      {
        text: `功法累计提升${artLevels}级`,
        counts: 'MARTIAL_ARTS_LEVEL_UP',
        complete: artLevels,
        go: 'MARTIAL_ARTS_ENTER',
        rewards: `2_1102_${20 * boundaryId}`,
      },
    ].map((task) => ({ ...task, boundaryId }));
  }),
  23_001,
);

const defeat = (text: string, complete: number) => ({ text, counts: 'KILL_MONSTER', complete, go: 'MAIN_ENTER' });
const unpack = (text: string, complete: number) => ({ text, counts: 'OPEN_BOX', complete, go: 'BACKPACK' });
const attend = (text: string, complete: number) => ({
  text,
  counts: 'DAILY_TASK_DRAWN',
  complete,
  go: 'DAILY_TASK_ENTER',
});

export const missionTasks = numbered(
  [
    [defeat('击退黑风寨：击败敌人', 600), unpack('备齐行装：打开锦囊', 2), attend('料理杂务：领取每日任务奖励', 2)],
    [defeat('肃清太湖：击败敌人', 1500), unpack('清点缴获：打开锦囊', 3), attend('安抚渔家：领取每日任务奖励', 4)],
    [defeat('护送商队：击败敌人', 3000), unpack('查验货物：打开锦囊', 4), attend('打点驿站：领取每日任务奖励', 6)],
  ].flatMap((tasks, index) => tasks.map((task) => ({ ...task, infoId: index + 1 }))),
  24_001,
);
