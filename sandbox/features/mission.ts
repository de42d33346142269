import type { MissionCommands, MissionInfo } from '#main/tasks/mission/records';
import { MissionModuleIdx as Idx } from '#net/protocol/MissionModuleIdx';
import { MissionTaskConfigLO } from '#tables/tasks/MissionTaskConfigLO';
import { MissionTaskInfoConfigLO } from '#tables/tasks/MissionTaskInfoConfigLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { DAY_MS } from '../game/WorldClock';
import clientData from './clientData';
import { sendMail } from './mail';
import { endTasks, finishTasks, startTasks, taskInfos } from './task';

interface Mission {
  /** 0 before the first mission. */
  id: number;
  endTime: number;
}

const TYPE = 'MISSION';
/** Only the first mission is a race against time. */
const durationOf = (id: number) => (id === 1 ? 2 : 30) * DAY_MS;

export default feature<Mission, MissionCommands>({
  module: Idx.MODULE,
  state: () => ({ id: 0, endTime: 0 }),
  loginData: (mission, player) => (MissionTaskInfoConfigLO.has(mission.id) ? infoOf(mission, player) : null),
  hears(mission, { what, amount }, player) {
    if (what !== 'TRUNK_TASK' || mission.id > 0 || !isRealmTask(amount)) return;
    mission.id = 1;
    player.push(Idx.MODULE, Idx.PUSH_TASK_START, start(mission, player));
  },
  /** A finished mission whose time has run out pays its reward by mail, and the next one begins. */
  newDay(mission, player) {
    const isOver = mission.endTime > 0 && mission.endTime <= player.world.now();
    if (!isOver || !isFinished(player)) return;
    const rewards = MissionTaskInfoConfigLO.get(mission.id)?.rewardList;
    sendMail(player, { title: '江湖目标', content: '少侠已达成江湖目标，未领的奖励随信奉上。', rewards });
    mission.id++;
    stop(mission, player);
    if (MissionTaskInfoConfigLO.has(mission.id)) player.push(Idx.MODULE, Idx.PUSH_TASK_START, start(mission, player));
  },
  stages: {
    veteran(mission, player) {
      mission.id = 2;
      finishTasks(
        player,
        TYPE,
        start(mission, player)
          .taskVoList?.slice(0, 1)
          .flatMap((task) => task.taskId ?? []),
      );
      player.stateOf(clientData).clientData['TARGET_SYSTEM_AUTO_POP'] = 1;
    },
  },
  answers: {
    [Idx.GET_INFO]: (mission, _args, player) =>
      MissionTaskInfoConfigLO.has(mission.id) ? infoOf(mission, player) : null,
    [Idx.START]: (mission, _args, player) => (mission.endTime ? infoOf(mission, player) : start(mission, player)),
    // A client whose clock is wrong doesn't lose what it has done.
    [Idx.STOP]: (mission, _args, player) =>
      mission.endTime > player.world.now() + 1000 ? infoOf(mission, player) : stop(mission, player),
    [Idx.DRAW_TASK_REWARD](mission, _args, player) {
      const row = MissionTaskInfoConfigLO.get(mission.id) ?? refuse(ErrorCode.NOT_FOUND);
      if (!mission.endTime || !isFinished(player)) refuse('目标尚未完成');
      mission.id++;
      const next = stop(mission, player);
      return {
        taskInfoVo: MissionTaskInfoConfigLO.has(mission.id) ? next : null,
        rewardResultList: player.give(row.rewardList),
      };
    },
  },
});

/** The reward of such a task begins the first mission: by then the breakthrough has had its celebration. */
function isRealmTask(trunkId: number): boolean {
  return TaskEventConfigLO.get(TaskTrunkConfigLO.get(trunkId)?.eventId ?? 0)?.type.startsWith('BOUNDARY:') ?? false;
}

function isFinished(player: Player): boolean {
  return Object.values(taskInfos(player, TYPE)).every((task) => task.finish);
}

function start(mission: Mission, player: Player): MissionInfo {
  if (!MissionTaskInfoConfigLO.has(mission.id)) refuse(ErrorCode.NOT_FOUND);
  const rows = MissionTaskConfigLO.getMulti(['infoId'], [mission.id]);
  mission.endTime = player.world.now() + durationOf(mission.id);
  startTasks(
    player,
    TYPE,
    rows.map(({ id, taskEventId }) => ({ id, eventId: taskEventId })),
  );
  return infoOf(mission, player);
}

function stop(mission: Mission, player: Player): MissionInfo {
  mission.endTime = 0;
  endTasks(player, TYPE);
  return infoOf(mission, player);
}

function infoOf({ id, endTime }: Mission, player: Player): MissionInfo {
  return { endTime, missionTaskId: id, taskVoList: Object.values(taskInfos(player, TYPE)) };
}
