import { HangModule } from '#battle/modes/hang/HangModule';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { levelLimitText } from '#features/mainLine/mainLineRules';
import { shelvedGoods } from '#features/mall/mallRules';
import { MallView } from '#features/mall/view/MallView';
import { ErrorHook } from '#framework/core/ErrorHook';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { OPENINGS, REALM_OPENINGS } from '#sandbox/functions/levels';
import { type acceptPlayer, type ServerSocket, world } from '#sandbox/game/acceptPlayer';
import { CURRENCIES } from '#sandbox/game/Wallet';
import { MINUTE_MS, nextHour } from '#sandbox/game/WorldClock';
import { END_OF_ROAD } from '#sandbox/tables/tasks/road';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { game } from '../../driver/GameDriver';
import { middleOnScreen } from '../../driver/middleOnScreen';
import { takeReportedErrors } from '../../failures';
import { DotFollower } from '../../redPoints/DotFollower';
import { goHome, HOME, HUBS, putOut } from '../../redPoints/homeDots';
import { scrollOn, spotOf } from '../../redPoints/spots';
import { resetGame } from '../../resetGame';
import { launchOnSlowPhone, slowDown } from '../launchOnSlowPhone';
import { HAND, MS_BETWEEN_LOOKS, Newcomer, taskOnBar } from '../Newcomer';
import { Goods } from './Goods';

export interface Day {
  level: number;
  fight: number;
  block: string;
  bossesLost: number;
  /** The minutes in which something was claimed, raised or fought for. */
  busyMinutes: number;
  minutes: number;
  /** Names of functions. */
  opened: string[];
  errors: string[];
}

const MORNING = 8;
const EVENING = 20;
const FIRST_SITTING_MS = 80 * MINUTE_MS;
const SITTING_MS = 30 * MINUTE_MS;
/** How long one mode may take, as a sitting has no room for all of them. */
const VISIT_MS = 4 * MINUTE_MS;
/** How long the player waits for something new: on the first hour's road, for a boss, and when there is other work. */
const PATIENCE_MS = { onRoad: 3 * MINUTE_MS, boss: MINUTE_MS, beyond: 10_000 };
/** A boss that has won is left alone until the player is this much stronger. */
const STRONGER = 1.1;
const MOST_VISITS = 2;
const MOST_VAIN_TAPS = 40;
const AFTER_PURCHASE_MS = 1000;
const LAST_TAPS = 3;
const MOST_TASKS_IN_LIST = 40;

const BOSS = 'HangBossBtn';
const TASK = 'taskBarView/clickBox';
/** Spots that come again and again: a view that only has these shows nothing new. */
const ALWAYS_THERE = ['angerBox/angerSpine'];

/** Whether the battle against the boss runs; the idle battle doesn't count. */
const isFighting = () => BattleRoomMgr.ins.getCurrentScene()?.isEnd === false;
const openFunctions = () =>
  [...Object.values(OPENINGS), ...Object.values(REALM_OPENINGS)].filter((id) => MainUIMgr.ins.checkFun(id));

/** Plays by touch in two sittings a day, and pays nothing. */
export class WeekPlayer {
  readonly goods = new Goods();
  private readonly newcomer = new Newcomer();
  private readonly dots = new DotFollower();
  private known: readonly string[] = [];
  private bossesLost = 0;
  /** The fight power at the last defeat. */
  private weakness = 0;
  private minutes = 0;
  /** How often the hand has been followed since something was last done for the task. */
  private vainHand = { task: '', deeds: 0, taps: 0 };

  constructor(private readonly stage: string) {}

  /** From the first tap, or from a morning on, to the next morning. */
  async *days(count: number): AsyncGenerator<Day> {
    const isNew = this.stage === 'new';
    const begin = () => (isNew ? launchOnSlowPhone(this.accept) : this.loginIn(this.stage.split('+')));
    for (let day = 1; day <= count; day++) {
      const before = { lost: this.bossesLost, deeds: this.dots.wire.sent.length, minutes: this.minutes };
      const errors = [
        ...(await this.attempt('the first sitting', async () => {
          await (day === 1 ? begin() : this.comeBack());
          await this.sit(day === 1 && isNew ? FIRST_SITTING_MS : SITTING_MS);
        })),
        ...(await this.attempt('the second sitting', async () => {
          await this.stayUntil(EVENING);
          await this.comeBack();
          await this.sit(SITTING_MS);
        })),
      ];
      this.goods.closeDay();
      const opened = openFunctions().filter((id) => !this.known.includes(id));
      this.known = [...this.known, ...opened];
      const busy = this.dots.wire.sent.slice(before.deeds).map(({ at }) => Math.floor(at / MINUTE_MS));
      const today = {
        level: PlayerModule.ins.level,
        fight: PlayerModule.ins.vo.fight,
        block: HangModule.ins.showBlockLO().lvName,
        bossesLost: this.bossesLost - before.lost,
        busyMinutes: new Set(busy).size,
        minutes: this.minutes - before.minutes,
        opened: opened.map((id) => UiSettingLO.get(id)?.title.split('|')[0] ?? id),
      };
      errors.push(...(await this.attempt('midnight', () => this.stayUntil(0))));
      errors.push(...(await this.attempt("five o'clock", () => this.stayUntil(5))));
      errors.push(...(await this.attempt('the morning', () => this.stayUntil(MORNING))));
      yield { ...today, errors };
    }
  }

  private readonly accept: typeof acceptPlayer = (socket: ServerSocket) =>
    this.dots.wire.accept({
      send: (bytes) => socket.send(bytes),
      terminate: () => socket.terminate(),
      on: (event: string, listener: (data: never) => void) =>
        socket.on(event as 'message', (data) => {
          listener(data as never);
          this.goods.note();
        }),
    });

  /** Does the job, and returns what went wrong meanwhile. */
  private async attempt(when: string, job: () => Promise<void>): Promise<string[]> {
    const thrown = await job().then(
      () => [],
      (error: unknown) => [error, `after ${this.dots.trail.slice(-LAST_TAPS).join(', ')}`],
    );
    return [...takeReportedErrors(), ...thrown].map(
      (error) => `${when}: ${error instanceof Error ? error.stack : String(error)}`,
    );
  }

  private async loginIn(stages: readonly string[]): Promise<void> {
    await game.login({ stages, idleBattle: true, accept: this.accept });
    slowDown();
  }

  /** Logs in on another device, as the same role. */
  private async comeBack(): Promise<void> {
    game.player = world.allPlayers()[0] ?? game.player;
    resetGame();
    await game.enter({ idleBattle: true, accept: this.accept });
    slowDown();
  }

  /** Keeps the game open, and plays all its frames, until the clock strikes this hour. */
  private async stayUntil(hour: number): Promise<void> {
    const time = nextHour(world.now(), hour);
    await game.skip(time - world.now() - 5000);
    await game.pass(10_000);
  }

  /** Plays until the time is up or nothing is left to be done. */
  private async sit(longestMs: number): Promise<void> {
    const start = world.now();
    const end = start + longestMs;
    this.dots.endTime = end;
    this.dots.longestVisitMs = VISIT_MS;
    let deeds = -1;
    try {
      while (world.now() < end && deeds < this.dots.wire.sent.length) {
        deeds = this.dots.wire.sent.length;
        await this.followHand(end);
        if (PlayerModule.ins.level < END_OF_ROAD) continue;
        // The player is made stronger first, and so wins more afterwards.
        await this.putOut(end, (caption) => HUBS.includes(caption));
        await this.followHand(end);
        await this.followTask(TASK);
        await this.doDailies(end);
        if (world.now() < end) await this.barter();
        await this.putOut(end);
      }
    } finally {
      this.minutes += Math.round((world.now() - start) / MINUTE_MS);
    }
  }

  private async putOut(end: number, isWanted = (_caption: string) => true): Promise<void> {
    await goHome(this.dots);
    await putOut(this.dots, (caption) => world.now() < end && isWanted(caption), MOST_VISITS);
  }

  /** Follows the hand, fights the boss, and taps what the screen offers by itself. */
  private async followHand(end: number): Promise<void> {
    let lastNews = world.now();
    let wasLost = false;
    for (; world.now() < end; await game.pass(MS_BETWEEN_LOOKS)) {
      const aim = this.aim();
      if (world.now() - lastNews > PATIENCE_MS[aim]) return;
      const isLost = game.sees('BattleFailScene');
      if (isLost && !wasLost) {
        this.bossesLost++;
        this.weakness = PlayerModule.ins.vo.fight;
      }
      wasLost = isLost;
      if (isFighting()) lastNews = world.now();
      const tap = this.newcomer.nextTap(this.ignoredFor(aim));
      if (!tap) continue;
      if (tap.what === HAND) this.vainHand.taps++;
      if (!ALWAYS_THERE.includes(tap.what)) lastNews = world.now();
      game.tapAt(tap.at);
    }
  }

  /** What the player is out for just now. */
  private aim(): keyof typeof PATIENCE_MS {
    const { level, vo } = PlayerModule.ins;
    if (!vo || level < END_OF_ROAD) return 'onRoad';
    return this.hopesToWin() ? 'boss' : 'beyond';
  }

  private ignoredFor(aim: keyof typeof PATIENCE_MS): string[] {
    if (aim === 'onRoad') return [];
    return [TASK, ...(aim === 'beyond' ? [BOSS] : []), ...(this.isHandVain() ? [HAND] : [])];
  }

  /** Whether following the hand leads to nothing, so that it is left alone. */
  private isHandVain(): boolean {
    const { task, deeds, taps } = this.vainHand;
    const now = { task: taskOnBar().text, deeds: this.dots.wire.sent.length, taps: 0 };
    if (now.task !== task || (now.deeds > deeds && taps < MOST_VAIN_TAPS)) this.vainHand = now;
    else if (taps === MOST_VAIN_TAPS) {
      this.vainHand.taps++;
      ErrorHook.report(new Error(`The hand leads in a circle: ${task}`), 'hand');
    }
    return this.vainHand.taps >= MOST_VAIN_TAPS;
  }

  /** Whether the player may beat the next boss of the main line. */
  private hopesToWin(): boolean {
    const { ins: mainLine } = HangModule;
    const isLocked = mainLine.checkIsAllAttack() || levelLimitText(mainLine.showBlockLO()) !== '';
    return !isLocked && PlayerModule.ins.vo.fight >= STRONGER * this.weakness;
  }

  /** Goes where a task leads, and does there what the main button says. */
  private async followTask(path: string): Promise<void> {
    const [spot, bar] = [spotOf([...HOME, 'DailyTaskWin'], path), spotOf(HOME, TASK)?.node];
    // The task bar stands for a dot that never goes out.
    if (spot) await this.dots.follow({ ...spot, dot: bar ?? spot.node });
    await goHome(this.dots);
  }

  private async doDailies(end: number): Promise<void> {
    const tried = new Set<string>();
    while (world.now() < end && MainUIMgr.ins.checkFun(UiId.DAILY_TASK_ENTER)) {
      await game.open(UiId.DAILY_TASK_ENTER);
      await this.dots.settle();
      let next = this.nextDaily(tried);
      while (!next && scrollOn(['DailyTaskWin'], false)) {
        game.frames(3);
        next = this.nextDaily(tried);
      }
      if (!next) break;
      await this.followTask(next);
    }
    await goHome(this.dots);
  }

  /** Gives away at the stall what gathers in the bag. */
  private async barter(): Promise<void> {
    const stall = MallSettingLO.get(UiId.MALL_BARTER);
    if (!stall || !MainUIMgr.ins.checkFun(UiId.MALL_BARTER)) return;
    await game.open(UiId.MALL_BARTER);
    await this.dots.settle(AFTER_PURCHASE_MS);
    const shelf = game.node('MallScene').getComponentInChildren(MallView);
    for (const { id, costs } of shelvedGoods(stall)) {
      const { type, code = 0 } = costs?.item1st ?? {};
      if (!this.goods.isHoarded(type === 'ITEM' ? `${code}` : `${CURRENCIES[code]}`)) continue;
      const find = () => shelf?.getGoodsNodeById(id)?.node;
      find();
      game.frames(3);
      const button = find();
      if (button) game.tapAt(middleOnScreen(button));
      await this.dots.settle();
      if (!game.sees('CommonBuyWin')) continue;
      game.tap('CommonBuyWin/plusTenBtn');
      game.tap('CommonBuyWin/buyBtn');
      await this.dots.settle(AFTER_PURCHASE_MS);
      await this.dots.closeAllBut([...HOME, 'TopClickScene', 'MallScene']);
    }
    await goHome(this.dots);
  }

  private nextDaily(tried: Set<string>): string | undefined {
    for (let row = 1; row <= MOST_TASKS_IN_LIST && game.sees(`DailyTaskItem#${row}`); row++) {
      const path = `DailyTaskItem#${row}/goBtn`;
      const text = game.text(`DailyTaskItem#${row}/taskTF`);
      if (tried.has(text) || !game.sees(path)) continue;
      tried.add(text);
      return path;
    }
    return undefined;
  }
}
