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
  /\.(COMMAND_)?(GET_|LOAD_|VIEW_(?!AD_FINISH)|INFO$|ACTIVITY|RANK|CORPS_LIST|CORPS_RANKING)|COMPOSITION_RATE|SHOW_RESOURCE|REFRESH_ORDER|DifficultyRating|CAR_INFO$|WORSHIP_TOP$|STAGE_CHANGE$/,
  // Words, friends, teams and settings
  /^Team\.|^TeamDungeon\.(?!CHALLENGE)|^TeamTower\.(CREATE_TEAM|DEPLOY|.*SHOW)/,
  /^(Chat|ClientData|Lineup|Gm|System)\.|^Sociality\.(?!.*POINT)|^Email\.(?!.*DRAW)|CHAT$|VOTE$|DECLARATION|PRESETS$/,
  // What the client tells by itself
  /^Battle\.|^Hang\.(KILL_)?IDLE|^DarkSingle\.(KILL|FINISH|REFRESH)|^Mission\.(START|STOP)|CLIENT_TASK|POP_WINDOWS/,
  /CONDITION_ACTIVE_SKIN|^Fission\.(?!DRAW)|^FightingPlatform\.DRAW_BET_COIN/,
];

/** Reasons, each with the commands that no button of this client sends. Every other command must be reached. */
export const WITHOUT_BUTTON: Readonly<Record<string, string>> = {
  ...Object.assign({}, ...HINTS.map(({ withoutButton }) => withoutButton)),
  'the client sends it by itself; reports.play.ts cuts it off': 'DarkSingle.DAILY_DRAW Pet.COMPOSITE_FRAGMENT',
  'no activity has such a battle, choice or doubling':
    'Activity.FAKE_FIGHT Activity.LOTTERY_SELECT Activity.WATCH_ADVERTISEMENT_DOUBLE',
  'no auction has a fixed price': 'Auction.ONCE_PRICE',
  'a realm has no daily gift, and its tasks are claimed one by one':
    'Boundary.COMMAND_DAILY_DRAW Boundary.RECEIVE_ALL_TASK_REWARD',
  'the tasks of the seven days are claimed all at once': 'SevenDay.DRAW_TASK_REWARD',
  "gear's refinement is closed": 'Equip.REFINE_LEVEL Equip.REFINE_STAGE Equip.TRAMMELS_UP_LEVEL',
  'the next chapter begins by itself': 'Hang.SWITCH_CHAPTER',
  'no video pays for idle time': 'Hang.DRAW_AD_IDLE_REWARD',
  'the bag neither sells nor melts': 'Item.COMMAND_SELL_ITEM Item.COMMAND_SELL_ITEMS Item.COMMAND_RESOLVE',
  "no window offers the rewards for a theme's points": 'Lottery.DRAW_THEME_REWARD',
  'a sudden offer is only paid for': 'MysticGift.PATCH_ORDER MysticGift.DRAW_GIFT MysticGift.CHOICE_REWARD',
  'gifts of a period are bought as those of an activity':
    'PeriodGift.PURCHASE_FREE_GIFT PeriodGift.SELECT_REWARDS PeriodGift.CREATE_ORDER',
  'no window lets companions swallow each other or share their levels': 'Pet.PET_SWALLOW Pet.DRAW_COMMON_EXP',
  'a title is only changed for another': 'Player.COMMAND_TAKEOFF_TITLE',
  'no window changes sex, calling, suit or scenery':
    'Player.CHANGE_SEX Player.CHANGE_JOB Player.UP_LEVEL_SUIT Player.UNLOCK_SCENE Player.CHANGE_SCENE',
};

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
export function spendingCommands(): string[] {
  const excused = Object.values(WITHOUT_BUTTON).join(' ').split(' ');
  return SPENDING.map(({ name }) => name).filter((name) => !excused.includes(name));
}

export const spendingCommand = (module: number, command: number): Command | undefined =>
  SPENDING.find((each) => each.module === module && each.command === command);
