import { CavernEventType } from '#features/cavern/CavernEventType';
import type { Cell } from '#features/cavern/path/Cell';
import {
  CavernCellState,
  type CavernCommands,
  type CavernEventRecord,
  type CavernInfo,
  type CavernVerdict,
  type CellStates,
} from '#features/cavern/records';
import { CavernModuleIdx as Idx } from '#net/protocol/CavernModuleIdx';
import { addAttrs } from '../battles/addAttrs';
import { battleInitInfo } from '../battles/battleReport';
import { namedMonster } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { EVENTS, EXPLORE_COST, FLOORS, MONSTERS, RELICS, TORCH } from '../tables/cavern/cavern';
import vitality from './vitality';

const { EXPLORE, UNEXPLORE, FROG, LOCK } = CavernCellState;

interface Cavern extends CavernInfo {
  /** The number of the floor, from 0 on; after the last one the first comes again. */
  floor: number;
  cellEvents: CavernEventRecord[];
  cellStatus: CellStates;
  /** The cell whose monster is being fought. */
  attacked?: Cell;
  /** The side that wins from now on: the other one comes worn out. */
  winner?: 'A' | 'D';
}

const ENTRY: Cell = { x: 3, y: 8 };
/** How far a censer drives the fog away. */
const SMOKE_REACH = 3;

const keyOf = ({ x, y }: Cell) => `${x}_${y}`;
const cellOf = (key: string): Cell => {
  const [x = 0, y = 0] = key.split('_').map(Number);
  return { x, y };
};
const stepsBetween = (a: Cell, b: Cell) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y);
const isNear = (a: Cell, b: Cell, reach: number) => Math.abs(a.x - b.x) <= reach && Math.abs(a.y - b.y) <= reach;
const eventOn = ({ cellEvents }: Cavern, at: Cell) => cellEvents.find(({ cell }) => keyOf(cell) === keyOf(at));
const kindOf = (event: CavernEventRecord | undefined) => EVENTS.find(({ id }) => id === event?.eventId);

function monsterOf(sign: string | undefined) {
  const monster = MONSTERS[sign as keyof typeof MONSTERS] ?? refuse(ErrorCode.NOT_FOUND);
  return { ...monster, fighter: namedMonster(monster.id, monster.name) };
}

function contentOf(sign: string, place: number): CavernEventRecord['content'] {
  if (sign === 'h') return { buffIds: [0, 1, 2].map((next) => 1 + ((place + next) % RELICS.length)) };
  if (!(sign in MONSTERS)) return {};
  const { id, name, figure, fighter } = monsterOf(sign);
  const fight = fighter.units[0].unitModelInfo.fight ?? 0;
  return { configId: id, fighterMirror: { modelInfo: { name, fight, roleId: 0, modelId: figure } } };
}

/** Writes the states of all cells that the test picks, and tells which have changed. */
function change(cavern: Cavern, next: (cell: Cell, state: CavernCellState) => CavernCellState | undefined): CellStates {
  const changed: CellStates = {};
  for (const [key, state] of Object.entries(cavern.cellStatus)) {
    const wanted = next(cellOf(key), state);
    if (wanted && wanted !== state) changed[key] = wanted;
  }
  Object.assign(cavern.cellStatus, changed);
  return changed;
}

/** A monster bars what lies around it; from anywhere else one sees the next cells. */
function explore(cavern: Cavern, at: Cell): CellStates {
  const event = eventOn(cavern, at);
  const isBarred = kindOf(event)?.type === CavernEventType.MONSTER && !event?.finish;
  return change(cavern, (cell, state) => {
    if (keyOf(cell) === keyOf(at)) return EXPLORE;
    if (state !== FROG) return undefined;
    if (isBarred) return isNear(cell, at, 1) ? LOCK : undefined;
    return stepsBetween(cell, at) === 1 ? UNEXPLORE : undefined;
  });
}

function defeat(cavern: Cavern, at: Cell): CellStates {
  return change(cavern, (cell, state) => (state === LOCK && isNear(cell, at, 1) ? UNEXPLORE : undefined));
}

function enterFloor(cavern: Cavern, floor: number): Cell {
  const signs = (FLOORS[floor % FLOORS.length] ?? []).flatMap((row, y) => [...row].map((sign, x) => ({ sign, x, y })));
  const found = signs.flatMap(({ sign, x, y }, place) => {
    const kind = EVENTS.find((event) => event.sign === sign);
    return kind ? [{ cell: { x, y }, eventId: kind.id, finish: false, content: contentOf(sign, place) }] : [];
  });
  const cellStatus = Object.fromEntries(signs.map((cell) => [keyOf(cell), FROG]));
  Object.assign(cavern, { floor, cellEvents: found, cellStatus, point: { ...ENTRY } });
  explore(cavern, ENTRY);
  return ENTRY;
}

export default feature<Cavern, CavernCommands>({
  module: Idx.MODULE,
  state: () => ({ floor: 0, cellEvents: [], cellStatus: {}, buffId: null }),
  loginData: ({ floor, attacked, winner, ...info }) => info,
  stages: {
    /** Half of the first floor is known, and one of each kind of event waits. */
    veteran(cavern, player) {
      enterFloor(cavern, 0);
      for (const key of '3_7 2_7 4_7 5_7 6_7 4_6 3_6 2_6 1_6 0_6 3_5 4_5 5_5 3_4 2_4 1_5 1_4 2_3 3_3 4_4'.split(' ')) {
        explore(cavern, cellOf(key));
      }
      const stamina = player.stateOf(vitality).vitalityInfos.find(({ id }) => id === TORCH);
      if (stamina) stamina.value = 42;
    },
    cavernNew(cavern) {
      Object.assign(cavern, { cellEvents: [], cellStatus: {}, point: undefined });
    },
    cavernTired(_cavern, player) {
      const stamina = player.stateOf(vitality).vitalityInfos.find(({ id }) => id === TORCH);
      if (stamina) stamina.value = 0;
    },
    /** All of the floor lies open, and nothing is done. */
    cavernOpen(cavern) {
      change(cavern, () => EXPLORE);
    },
    cavernWins(cavern) {
      cavern.winner = 'A';
    },
    cavernLoses(cavern) {
      cavern.winner = 'D';
    },
  },
  answers: {
    [Idx.GET_INFO]: ({ floor, attacked, winner, ...info }) => info,
    [Idx.ENTER_GAME]: (cavern) => ({ point: cavern.point ?? enterFloor(cavern, 0) }),
    [Idx.MOVE](cavern, { points, targetPoint }, player) {
      const way = points.map(cellOf);
      const isWay = way.every((cell, at) => at === 0 || stepsBetween(cell, way[at - 1] as Cell) === 1);
      const last = way.at(-1);
      if (!last || !isWay || points.some((key) => cavern.cellStatus[key] !== EXPLORE)) refuse('无法到达');
      const isHidden = targetPoint && cavern.cellStatus[keyOf(targetPoint)] === UNEXPLORE;
      if (targetPoint && !(isHidden && stepsBetween(last, targetPoint) === 1)) refuse('无法到达');
      const costs = targetPoint ? player.take(EXPLORE_COST) : [];
      cavern.point = last;
      if (targetPoint) player.tell('CAVERN_EXPLORE');
      return { cellsStatus: targetPoint ? explore(cavern, targetPoint) : {}, costs };
    },
    [Idx.CHOICE](cavern, { point, param }, player) {
      const event = eventOn(cavern, point);
      const kind = kindOf(event);
      if (!event || !kind || event.finish || cavern.cellStatus[keyOf(point)] !== EXPLORE) refuse('这里已空无一物');
      if (kind.type === CavernEventType.MONSTER) {
        cavern.attacked = { ...point };
        const attacker = playerFighter(player);
        const { values = {} } = attacker.units[0];
        const gains = Object.entries(RELICS[(cavern.buffId ?? 0) - 1]?.gains ?? {});
        addAttrs(
          attacker,
          gains.map(([type, gain]) => ({ type, value: Math.round((values[type] ?? 0) * gain) })),
        );
        const defender = monsterOf(cavern.winner === 'D' ? 'g' : kind.sign).fighter;
        const battle = { type: 'CAVERN', attacker, defender, ...(cavern.winner && { winner: cavern.winner }) };
        return { finish: false, buffId: cavern.buffId, room: { battleInitInfo: battleInitInfo(player.world, battle) } };
      }
      if (kind.type === CavernEventType.BLESS) {
        cavern.buffId = event.content?.buffIds?.[JSON.parse(param).index] ?? refuse(ErrorCode.NOT_FOUND);
      }
      event.finish = true;
      const isSmoke = kind.type === CavernEventType.CLEAR_SMOKE;
      const changeCells = change(cavern, (cell, state) =>
        isSmoke && state === FROG && isNear(cell, point, SMOKE_REACH) ? UNEXPLORE : undefined,
      );
      return { finish: true, buffId: cavern.buffId, changeCells, rewards: player.give(kind.rewards) };
    },
    [Idx.ENTER_NEXT](cavern, { targetPoint }) {
      if (kindOf(eventOn(cavern, targetPoint))?.type !== CavernEventType.OPEN_DOOR) refuse(ErrorCode.NOT_FOUND);
      return { point: enterFloor(cavern, cavern.floor + 1) };
    },
    [Idx.DRAW_ADVERTISEMENT]: (_cavern, _args, player) => player.give(`4_${TORCH}_20`),
  },
  battles: {
    CAVERN(cavern, { isWin }, player): CavernVerdict {
      const { attacked } = cavern;
      const event = attacked && eventOn(cavern, attacked);
      const sign = kindOf(event)?.sign;
      if (!isWin || !event || event.finish) return { finish: false };
      event.finish = true;
      return {
        finish: true,
        changeCells: defeat(cavern, attacked),
        rewardResults: player.give(monsterOf(sign).rewards),
      };
    },
  },
});
