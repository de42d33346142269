import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import { feature } from '../game/feature';

const EXP_PER_LEVEL = 1000;

export default feature({
  module: PlayerModuleIdx.MODULE,
  state: ({ id, name, role }) => ({
    playerVo: {
      id,
      shortId: Number(id.slice(-6)),
      name,
      level: 30,
      exp: 0,
      fight: 0,
      topFight: 0,
      block: false,
      job: 0,
      role,
      sex: 'FEMALE',
      vip: 0,
      visitor: false,
      icon: 1,
      iconOutLine: 1,
      chatBubble: 1,
      title: null,
      charmValue: 0,
      suits: {},
      icons: {},
      iconsOutLines: {},
      titles: {},
      chatBubbles: {},
    },
    hadRoles: [role],
    renameNum: 0,
    smallRoutineRewardInfos: {},
  }),
  holds: {
    EXP: {
      change({ playerVo }, _code, amount) {
        const oldLevel = playerVo.level;
        const total = playerVo.exp + amount;
        playerVo.level += Math.floor(total / EXP_PER_LEVEL);
        playerVo.exp = total % EXP_PER_LEVEL;
        return { level: playerVo.level, exp: playerVo.exp, oldLevel };
      },
    },
  },
  answers: {
    [PlayerModuleIdx.COMMAND_VISITOR_MIDIFY]({ playerVo }, { name, role }, player) {
      playerVo.name = player.name = name;
      playerVo.role = player.role = role;
      return { name, role };
    },
    [PlayerModuleIdx.COMMAND_RENAME]({ playerVo }, { name }, player) {
      playerVo.name = player.name = name;
      return { name };
    },
  },
});
