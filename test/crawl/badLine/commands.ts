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

/** The client can send these, but no button does. */
const WITHOUT_BUTTON = [
  /^Activity\.(FAKE_FIGHT|LOTTERY_SELECT|WATCH_)|^Auction\.ONCE|^Boundary\.(COMMAND_DAILY|RECEIVE_ALL)/,
  /^DarkSingle\.DAILY|^Equip\.(REFINE|TRAMMELS)|^Hang\.(DRAW_AD|SWITCH)|^Item\.COMMAND_(SELL|RESOLVE)|^MysticGift\.(?!ORDER)/,
  /^Pet\.(PET_(BUY_CELL|REFRESH|WISH|SWALLOW)|SELECT_|DRAW_COMMON|COMPOSITE)|^PeriodGift|^SevenDay\.DRAW_TASK|^Vitality/,
  /^Player\.(COMMAND_(TAKEOFF|VISITOR)|CHANGE_(SEX|JOB)|UP_LEVEL_SUIT|.*_SCENE)/,
];

/** Made for drumming on: every tap counts, also while a reply is on its way. */
const REPEATED = ['Immortal.GIVING_GIFT', 'Vein.CHONG_ACUPOINTS', 'Vein.WARM'];

/** Whether a further tap may send `name` while `waiting` is on its way. */
export function countsAgain(name: string, waiting: Command): boolean {
  // While the piece that was taken off is swept away, the next one is offered.
  return REPEATED.includes(name) || (name === 'Equip.WEAR_EQUIP' && waiting.name === 'Equip.DECOMPOSE_CUR_EQUIP');
}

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
  SPENDING.map(({ name }) => name).filter((name) => !WITHOUT_BUTTON.some((each) => each.test(name)));

export const spendingCommand = (module: number, command: number): Command | undefined =>
  SPENDING.find((each) => each.module === module && each.command === command);
