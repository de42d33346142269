import { world } from '#sandbox/game/acceptPlayer';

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
  /\.(COMMAND_)?(GET_|VIEW_(?!AD_FINISH)|INFO$|ACTIVITY|RANK)|COMPOSITION_RATE|DifficultyRating/,
  // Words, friends and settings
  /^(Chat|ClientData|Lineup|Gm|System)\.|^Sociality\.(?!.*POINT)|^Email\.(?!.*DRAW)|CHAT$|VOTE$|DECLARATION/,
  // What the client tells by itself
  /^Battle\.|^Hang\.(KILL_)?IDLE|^DarkSingle\.(KILL|FINISH|REFRESH)|^Mission\.(START|STOP)|CLIENT_TASK|POP_WINDOWS/,
  /CONDITION_ACTIVE_SKIN|^Fission\.(?!DRAW)/,
];

/**
 * No button that a player can reach sends these. Every other one must be reached. What the client sends by itself
 * is tried in `reports.play.ts`.
 */
const WITHOUT_BUTTON = Object.entries({
  Activity: 'FAKE_FIGHT LOTTERY_SELECT WATCH_ADVERTISEMENT_DOUBLE',
  Auction: 'ONCE_PRICE',
  Boundary: 'COMMAND_DAILY_DRAW RECEIVE_ALL_TASK_REWARD',
  DarkSingle: 'DAILY_DRAW',
  Equip: 'REFINE_LEVEL REFINE_STAGE TRAMMELS_UP_LEVEL',
  Hang: 'DRAW_AD_IDLE_REWARD SWITCH_CHAPTER',
  Item: 'COMMAND_SELL_ITEM COMMAND_SELL_ITEMS COMMAND_RESOLVE',
  MysticGift: 'PATCH_ORDER DRAW_GIFT CHOICE_REWARD',
  PeriodGift: 'PURCHASE_FREE_GIFT SELECT_REWARDS CREATE_ORDER',
  Pet: 'PET_BUY_CELL PET_REFRESH PET_WISH PET_SWALLOW SELECT_GOD_PET DRAW_COMMON_EXP COMPOSITE_FRAGMENT',
  Player: 'COMMAND_TAKEOFF_TITLE COMMAND_VISITOR_MIDIFY CHANGE_SEX CHANGE_JOB UP_LEVEL_SUIT UNLOCK_SCENE CHANGE_SCENE',
  SevenDay: 'DRAW_TASK_REWARD',
  Vitality: 'BUY_VITALITY',
}).flatMap(([module, names]) => names.split(' ').map((name) => `${module}.${name}`));

export const VIDEO_WATCHED = 'Advertisement.VIEW_AD_FINISH';

/** Made for drumming on: every tap counts, also while a reply is on its way. */
const REPEATED = ['Immortal.GIVING_GIFT', 'Vein.CHONG_ACUPOINTS', 'Vein.WARM'];

/** Whether a further tap may send `name` while `waiting` is on its way. */
export function countsAgain(name: string, waiting: Command): boolean {
  // While the piece that was taken off is swept away, the next one is offered.
  return REPEATED.includes(name) || (name === 'Equip.WEAR_EQUIP' && waiting.name === 'Equip.DECOMPOSE_CUR_EQUIP');
}

/** Whom the player has helped is no login data: the server says so to whoever tries again, and takes nothing. */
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

/** Those that a crawl could reach. */
export const spendingCommands = (): string[] =>
  SPENDING.map(({ name }) => name).filter((name) => !WITHOUT_BUTTON.includes(name));

export const spendingCommand = (module: number, command: number): Command | undefined =>
  SPENDING.find((each) => each.module === module && each.command === command);
