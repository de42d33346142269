import { completeLoginInfo, type Expiries, type PlayerLoginInfo, type PlayerRecord } from '#model/player/PlayerRecord';
import type { PlayerCommands } from '#model/player/records';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import { SmallRoutineConfigLO } from '#tables/invitation/SmallRoutineConfigLO';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { PlayerRoleSuitLevelConfigLO } from '#tables/player/PlayerRoleSuitLevelConfigLO';
import { attrsOfDress } from '../battles/attrsOfDress';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, type Holder, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { HOUR_MS } from '../game/WorldClock';
import { REALMS, VETERAN_REALM } from '../tables/tasks/realms';

const VETERAN_LEVEL = REALMS[VETERAN_REALM - 1]?.playerLevel ?? 1;
/** The first new name is free. */
const RENAME_COST = '0_1_200';

const nothing = () => null;

/** `nextRenameOn`: until then the name stays. */
type PlayerState = PlayerLoginInfo & { nextRenameOn?: number };

const playerFeature = feature<PlayerState, PlayerCommands>({
  module: Idx.MODULE,
  state: ({ id, name, role }) =>
    completeLoginInfo({
      playerVo: {
        id,
        shortId: Number(id.slice(-6)),
        name,
        role,
        sex: 'FEMALE',
        icon: PlayerRoleConfigLO.get(role)?.baseIcon ?? 1,
        iconOutLine: 1,
        chatBubble: 1,
      },
      hadRoles: [role],
    }),
  loginData: ({ nextRenameOn: _nextRenameOn, ...info }) => info,
  stages: {
    veteran({ playerVo }, player) {
      playerVo.level = VETERAN_LEVEL;
      playerVo.vip = 2;
      // One title for ever, one for two hours.
      playerVo.titles = { 1: -1, 2: player.world.now() + 2 * HOUR_MS };
      player.give('0_0_20000000,0_1_30000');
      player.tellReached('LEVEL', VETERAN_LEVEL);
    },
    /** The player is still to be asked for a figure and a name. */
    guest({ playerVo }) {
      playerVo.visitor = true;
    },
  },
  attrSource: 'PLAYER',
  attrs: (state, player) => attrsOfDress(state, player.world.now()),
  hears({ playerVo }, { what, amount }, player) {
    if (what !== 'LEVEL') return;
    const earned = (type: string, table: readonly { id: number; condition: string }[], owned: Expiries) =>
      table
        .filter(({ id, condition }) => !owned[id] && Number(/^LEVEL_(\d+)$/.exec(condition)?.[1]) <= amount)
        .map(({ id }) => ({ type, code: id, amount: 1 }));
    const rewards = player.give([
      ...earned('ICON', IconConfigLO.getAll(), playerVo.icons),
      ...earned('ICON_OUTLINE', IconOutLineConfigLO.getAll(), playerVo.iconsOutLines),
      ...earned('CHAT_BUBBLE', ChatBubbleConfigLO.getAll(), playerVo.chatBubbles),
    ]);
    if (rewards.length > 0) player.push(Idx.MODULE, Idx.PUSH_UPGRADE_REWARD, { rewards });
  },
  holds: {
    EXP: {
      change({ playerVo }, _code, amount, player) {
        const oldLevel = playerVo.level;
        playerVo.exp += amount;
        while (playerVo.exp >= expToLeave(playerVo.level)) playerVo.exp -= expToLeave(playerVo.level++);
        if (playerVo.level > oldLevel) player.tellReached('LEVEL', playerVo.level);
        return { level: playerVo.level, exp: playerVo.exp, oldLevel };
      },
    },
    ICON: dress('icons'),
    ICON_OUTLINE: dress('iconsOutLines'),
    CHAT_BUBBLE: dress('chatBubbles'),
    TITLE: dress('titles'),
  },
  answers: {
    [Idx.COMMAND_VISITOR_MIDIFY]({ playerVo }, { name, role }, player) {
      if (name !== player.name && player.world.isNameTaken(name)) refuse(ErrorCode.NAME_TAKEN);
      playerVo.name = player.name = name;
      playerVo.role = player.role = role;
      playerVo.visitor = false;
      return { name, role };
    },
    [Idx.COMMAND_RENAME](state, { name }, player) {
      const now = player.world.now();
      if (now < (state.nextRenameOn ?? 0)) refuse('3日内已经更改过名字了');
      if (player.world.isNameTaken(name)) refuse(ErrorCode.NAME_TAKEN);
      const costs = state.renameNum > 0 ? player.take(RENAME_COST) : [];
      state.renameNum++;
      state.nextRenameOn = now + PlayerConfigValueLO.RESET_NAME_CD_TIME * HOUR_MS;
      state.playerVo.name = player.name = name;
      return { costs, rewards: [] };
    },
    [Idx.COMMAND_CHANGE_ICON]({ playerVo }, { configId }) {
      playerVo.icon = configId;
    },
    [Idx.COMMAND_CHANGE_ICON_OUTLINE]({ playerVo }, { configId }) {
      playerVo.iconOutLine = configId;
    },
    [Idx.COMMAND_CHANGE_CHAT_BUBBLE]({ playerVo }, { configId }) {
      playerVo.chatBubble = configId;
    },
    [Idx.COMMAND_USE_TITLE]({ playerVo }, { configId }, player) {
      if (!hasTitle(playerVo, configId, player)) refuse('称号未拥有');
      playerVo.title = configId;
    },
    [Idx.COMMAND_TAKEOFF_TITLE]({ playerVo }) {
      playerVo.title = null;
    },
    [Idx.COMMAND_DECLARATION]: nothing,
    [Idx.CHANGE_SEX]({ playerVo }, { sex }) {
      playerVo.sex = sex;
    },
    [Idx.CHANGE_JOB]({ playerVo }, { jobType }) {
      playerVo.job = jobType;
    },
    [Idx.UNLOCK_ROLE]({ playerVo, hadRoles }, { roleId }, player) {
      const row = PlayerRoleConfigLO.get(roleId) ?? refuse(ErrorCode.NOT_FOUND);
      if (hadRoles.includes(roleId)) refuse('已经激活');
      const costs = player.take(row.costItems);
      hadRoles.push(roleId);
      playerVo.charmValue += row.charmValue;
      return { costs, rewards: [] };
    },
    [Idx.CHANGE_ROLE]({ playerVo }, { roleId }, player) {
      playerVo.role = player.role = roleId;
      return bare(0);
    },
    [Idx.UP_LEVEL_SUIT]({ playerVo }, { suitId }, player) {
      const level = (playerVo.suits[suitId] ?? 0) + 1;
      const row = PlayerRoleSuitLevelConfigLO.getMultiOne(['suitId', 'level'], [suitId, level]);
      const costs = player.take((row ?? refuse(ErrorCode.NOT_FOUND)).costs);
      playerVo.suits[suitId] = level;
      return { costs, rewards: [] };
    },
    [Idx.COMMAND_DRAW_SMALL_ROUTINE_REWARD]({ smallRoutineRewardInfos }, { key }, player) {
      if (smallRoutineRewardInfos[key]) refuse('奖励已经领取');
      smallRoutineRewardInfos[key] = 1;
      return player.give(SmallRoutineConfigLO.get(key)?.rewards);
    },
    [Idx.UNLOCK_SCENE]: nothing,
    [Idx.CHANGE_SCENE]: nothing,
  },
});
export default playerFeature;

/** The experience that leads out of a level. The last one is never left. */
function expToLeave(level: number): number {
  return (LevelSettingLO.get(level + 1) && LevelSettingLO.get(level)?.exp) || Number.POSITIVE_INFINITY;
}

/** Dress items by id, for ever. */
function dress(kind: 'icons' | 'iconsOutLines' | 'chatBubbles' | 'titles'): Holder<PlayerLoginInfo> {
  return {
    change({ playerVo }, code, amount) {
      if (amount > 0) playerVo[kind][code] = -1;
      else delete playerVo[kind][code];
      return { [code]: -1 };
    },
  };
}

/** How lists and profiles name a player on the wire; the cast has the same in `baseVo`. */
export function baseVoOf(player: Player) {
  const { playerVo } = player.stateOf(playerFeature);
  const { id, name, level, icon, iconOutLine, role } = playerVo;
  const title = hasTitle(playerVo, playerVo.title, player) ? playerVo.title : null;
  return {
    id,
    name,
    level,
    icon,
    iconOutLine,
    title,
    boundary: player.realm,
    roleId: role,
    /** The fight power is only counted when it is asked for, as most only want the level. */
    get score() {
      return player.fight;
    },
  };
}

/** Some titles are lent for a time. */
function hasTitle({ titles }: PlayerRecord, id: number | null, { world }: Player): boolean {
  const until = titles[id ?? 0] ?? 0;
  return until < 0 || until > world.now();
}

/** Whether a condition "LEVEL_30" holds; so does an empty one. */
export function hasLevelFor(conditionId: string, player: Player): boolean {
  return baseVoOf(player).level >= Number(conditionId.replace('LEVEL_', ''));
}
