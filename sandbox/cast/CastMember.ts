import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { addAttrs } from '../battles/addAttrs';
import { armWithImmortals } from '../battles/armWithImmortals';
import { type Fighter, type Hero, heroFighter } from '../battles/heroFighter';
import { armWithDarts } from '../darts/armWithDarts';
import { playerIdOf } from '../game/accounts';
import { armWithPets } from '../pets/armWithPets';
import { REALMS } from '../tables/tasks/realms';
import { kitOf } from './kitOf';

const SERVER = 3;
/** The ids of the cast begin far above those of the roles that visitors create. */
const FIRST_SERIAL = 100_001;
const TOP_LEVEL = 126;
/** Rows of the sample tables: frames of heads, and monsters to take martial arts from. */
const [FRAMES, SCHOOLS] = [3, 30];
/** The player's figures: a man, a woman, and so on in turn. */
const ROLES = RoleModelTable.ROLE_MODEL.map(({ roleId }) => roleId);
/** Names that only a man or only a woman has. All others suit both. */
const MEN = /大牛|铁柱|子敬|守诚|伯言|阿福|破虏|守拙|惊雷|百川|北辰|少年/;
const WOMEN = /三娘|九儿|青萍|素心|青鸾/;
/** From this level on people gain this share of their level's attributes with each further level. */
const [FIRST_HOUR_LEVEL, GAIN_OF_LEVEL] = [30, 0.062];
const PLAIN_PET = { petId: 1, stageLv: 1, soulLevel: 0, lockStatus: false };
const RAISED = ['HP', 'ATTACK', 'DEFEND'];
/** What people of the top level owe a third of their power to. Without it the cast would beat equally powerful players. */
const TRAINED = { CRITICAL: 0.3, HIT: 0.14, CRIT_DAMAGE: 0.3, DODGE: 0.08, DAMAGE_BOOST: 0.1, DAMAGE_REDUCE: 0.09 };
const SHARE_OF_TRAINING = 0.34;

/** The figure whose turn it is, or the one beside it if the name doesn't suit it. */
function figureOf(name: string, turn: number): number {
  const pair = turn - (turn % 2);
  if (MEN.test(name)) return pair;
  return WOMEN.test(name) ? pair + 1 : turn;
}

/** Another player, who never changes. */
export class CastMember implements Hero {
  readonly id: string;
  readonly shortId: number;
  readonly role: number;
  readonly icon: number;
  readonly iconOutLine: number;
  #fight: number | undefined;

  constructor(
    /** 0 is the strongest. */
    readonly place: number,
    readonly name: string,
    readonly level = TOP_LEVEL - 2 * place,
  ) {
    this.shortId = FIRST_SERIAL + place;
    this.id = playerIdOf(SERVER, this.shortId);
    const figure = figureOf(name, place % ROLES.length);
    this.role = ROLES[figure] ?? 0;
    this.icon = figure + 1;
    this.iconOutLine = Math.max(1, FRAMES - Math.floor(place / 5));
  }

  /** The power of the lineup. It needs the config tables: ask in an answer or a state, not while loading. */
  get fight(): number {
    this.#fight ??= this.fighter().units[0].unitModelInfo.fight;
    return this.#fight;
  }

  /** How lists and profiles name a player on the wire. */
  get baseVo() {
    const { id, name, level, icon, iconOutLine, role: roleId, fight: score } = this;
    const boundary = REALMS.filter(({ playerLevel }) => playerLevel <= level / 1.5).length;
    return { id, name, level, icon, iconOutLine, title: null, boundary, roleId, score };
  }

  /** The member's lineup, with what somebody of their level wears and has raised by then. */
  fighter(): Fighter {
    return this.lineup(true);
  }

  /** The lineup beside players. The foes of teams are measured by it: against them life counts for more than crits. */
  comrade(): Fighter {
    return this.lineup(false);
  }

  private lineup(isTrained: boolean): Fighter {
    const fighter = heroFighter(this, 1 + (this.place % SCHOOLS));
    const share = GAIN_OF_LEVEL * Math.max(0, this.level - FIRST_HOUR_LEVEL);
    const { values = {} } = fighter.units[0];
    addAttrs(
      fighter,
      RAISED.map((type) => ({ type, value: Math.round((values[type] ?? 0) * share) })),
    );
    const [{ unitModelInfo, values: raised = {} }] = fighter.units;
    unitModelInfo.fight = SHMonsterFighterBuilder.ins.calFight(this.level, { ...raised });
    if (isTrained) this.train(fighter);
    const { pet, weapon, immortal } = kitOf(this);
    if (pet)
      armWithPets({ petVoList: [{ ...PLAIN_PET, ...pet }], battlePetId: PLAIN_PET.petId, assistPets: {} }, fighter);
    if (weapon) armWithDarts(fighter, [weapon], { 1: weapon.baseId });
    if (immortal) armWithImmortals(fighter, [immortal]);
    return fighter;
  }

  /** Gives crits and the like for life, attack and defence; the power stays. */
  private train(fighter: Fighter): void {
    const { values = {} } = fighter.units[0];
    const training = Math.max(0, this.level - FIRST_HOUR_LEVEL) / (TOP_LEVEL - FIRST_HOUR_LEVEL);
    addAttrs(fighter, [
      ...RAISED.map((type) => ({ type, value: -Math.round((values[type] ?? 0) * SHARE_OF_TRAINING * training) })),
      ...Object.entries(TRAINED).map(([type, value]) => ({ type, value: value * training })),
    ]);
  }
}
