import { world } from '#sandbox/game/acceptPlayer';
import { HINTS } from '../../hints';

type ModuleTable = Readonly<Record<string, number>> & { readonly MODULE: number };

export interface Command {
  /** "Mall.COMMAND_BUY_ITEM" */
  name: string;
  module: number;
  command: number;
}

/** What neither spends, claims, nor changes what the player owns or wears. Every other command is tried. */
const FREE = [
  // Questions
  /\.(COMMAND_|COMMON_)?(GET_|GETINFO$|LOAD_|VIEW_(?!AD_FINISH)|INFO$|ACTIVITY|RANK|CORPS_LIST|CORPS_RANKING)|COMPOSITION_RATE|SHOW_RESOURCE|REFRESH_ORDER|DifficultyRating|CAR_INFO$|WORSHIP_TOP$|STAGE_CHANGE$/,
  // Words, friends, teams and settings
  /^Team\.|^TeamDungeon\.(?!CHALLENGE)|^TeamTower\.(CREATE_TEAM|DEPLOY|.*SHOW)/,
  /^(Chat|ClientData|Lineup|Gm|System)\.|^Sociality\.(?!.*POINT)|^Email\.(?!.*DRAW)|CHAT$|VOTE$|DECLARATION|PRESETS$/,
  // What the client tells by itself
  /^Battle\.|^Hang\.(KILL_)?IDLE|^DarkSingle\.(KILL|FINISH|REFRESH)|^Mission\.(START|STOP)|CLIENT_TASK|POP_WINDOWS/,
  /CONDITION_ACTIVE_SKIN|^Fission\.(?!DRAW)|^FightingPlatform\.DRAW_BET_COIN/,
];

/** Reasons, each with the commands that no button of this client sends. Every other command must be reached. */
export const WITHOUT_BUTTON: Readonly<Record<string, string>> = Object.assign(
  {},
  ...HINTS.map(({ withoutButton }) => withoutButton),
);

export const VIDEO_WATCHED = 'Advertisement.VIEW_AD_FINISH';

/** Commands that are made for quick taps: every tap counts, also while a reply is on its way. */
const REPEATED = ['Immortal.GIVING_GIFT', 'Vein.CHONG_ACUPOINTS', 'Vein.WARM'];

/** Whether a further tap may send `name` while `waiting` is on its way. */
export function countsAgain(name: string, waiting: Command): boolean {
  // While the piece that was taken off is swept away, the next one is offered.
  return REPEATED.includes(name) || (name === 'Equip.WEAR_EQUIP' && waiting.name === 'Equip.DECOMPOSE_CUR_EQUIP');
}

/** The login data doesn't tell whom the player has helped. The server says so on a second try, and takes nothing. */
export const tellsOnlyWhenAsked = ({ name }: Command): boolean => name === 'CutAKnife.HELP_CUT';

const files = import.meta.glob<Record<string, ModuleTable>>('../../../src/net/protocol/*ModuleIdx.ts', { eager: true });

const SPENDING: readonly Command[] = Object.values(files)
  .flatMap((file) => Object.entries(file))
  .flatMap(([table, { MODULE: module, ...commands }]) =>
    Object.entries(commands).map(([name, command]) => ({
      name: `${table.replace('ModuleIdx', '')}.${name}`,
      module,
      command,
    })),
  )
  .filter(
    ({ name, module, command }) => world.features.answering(module, command) && !FREE.some((free) => free.test(name)),
  );

/** The spending commands that a crawl could reach. */
export function spendingCommands(): string[] {
  const excused = Object.values(WITHOUT_BUTTON).join(' ').split(' ');
  return SPENDING.map(({ name }) => name).filter((name) => !excused.includes(name));
}

export const spendingCommand = (module: number, command: number): Command | undefined =>
  SPENDING.find((each) => each.module === module && each.command === command);
