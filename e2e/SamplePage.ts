import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { GameScreen } from '#engine/camera/GameScreen';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { Director } from '#engine/scene/Director';
import { Node, type Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { LoginModel } from '#login/servers/LoginModel';
import { OpenUITable } from '#main/opening/OpenUITable';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { findShown } from '#test/driver/findShown';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { LayerType } from '#ui/layers/LayerType';
import { loadingCovers } from '#ui/loading/coverAnimation';
import { MapCutAni } from '#ui/loading/MapCutAni';
import { SceneCutAni } from '#ui/loading/SceneCutAni';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { PopMsg } from '#ui/toast/PopMsg';
import type { PanelClass } from '#ui/UIHooks';
import type { HandClock } from './HandClock';
import type { Sample, SampleFile } from './Sample';

/** Views ask for their pictures on the frame after they are shown, and tips fade in. */
const QUIET_FRAMES = 10;
/** The windows that greet a player after the login have come by then. */
const GREETED_AFTER_MS = 2000;
/** Things that the last sample sent flying have landed by then. */
const FADED_AFTER_MS = 1500;

/** What the browser run calls from outside. */
export class SamplePage {
  readonly sampleNames: string[];
  private root: Node | null = null;
  private entered: Promise<void> | undefined;

  constructor(
    private readonly samples: Record<string, () => Promise<SampleFile>>,
    private readonly clock: HandClock,
    private readonly startLogin: (() => void) | null,
  ) {
    this.sampleNames = Object.keys(samples).map((file) => file.slice('./samples/'.length, -'.ts'.length));
  }

  /** Every function that the player of this page may open. */
  async openUiIds(): Promise<string[]> {
    await this.goHome();
    return OpenUITable.ins.uiIds.filter((uiId) => MainUIMgr.ins.checkFun(uiId));
  }

  /** A sample takes the main scene away, and a battle stays: what needs the main scene then needs a new page. */
  async canGoOnWith(name: string): Promise<boolean> {
    if (this.root) return this.sampleNames.includes(name);
    if (!this.entered) return true;
    await this.goHome();
    return MainUIMgr.ins.isInMain();
  }

  /** Opens a sample on an empty screen; a UI id, or a view that needs no arguments, over what is there. */
  async open(name: string): Promise<void> {
    const file = await this.samples[`./samples/${name}.ts`]?.();
    if (file) await this.openSample(file.sample);
    else if (MainUIMgr.ins.checkFun(name)) MainUIMgr.ins.openFun(name);
    else App.gui.openUI(panelOf(name));
    await this.settle(!file?.isOfCover);
  }

  /** Enters the game, or closes everything above its main scene. */
  async goHome(): Promise<void> {
    await this.login();
    closeNotes();
    endBattles();
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    closeWindows();
    await this.settle();
  }

  /** Waits until nothing loads and no view moves in or out; if asked, also until the clouds of a new scene are gone. */
  async settle(isUncovered = false): Promise<void> {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    let quietFrames = 0;
    await this.clock.until(() => {
      const isBusy = ui_animing.size + ui_loading.size > 0 || (isUncovered && isCovered());
      quietFrames = isBusy ? 0 : quietFrames + 1;
      return quietFrames > QUIET_FRAMES;
    }, 'the views to stand still');
  }

  /** Where the middle of a visible node lies on the page, or null. */
  placeOf(path: string): Point | null {
    const node = findShown(Director.ins.root, path.split('/'));
    if (!node) return null;
    const { x, y } = middleOnScreen(node);
    const scale = GameScreen.scale / GameScreen.pixelRatio;
    return { x: x * scale, y: (GameScreen.visibleHeight - y) * scale };
  }

  private async openSample(sample: Sample): Promise<void> {
    if (this.root) await this.clock.ms(FADED_AFTER_MS);
    this.root?.destroy();
    endBattles();
    clearScreen();
    closeNotes();
    this.root = new Node('sample');
    App.gui.getLayerByName(LayerType.UI)?.addChildLast(this.root);
    const login = async () => {
      if (this.entered) return;
      await this.login();
      clearScreen();
      await this.settle();
    };
    await this.clock.during(sample({ root: this.root, login }), 'the sample');
  }

  /** Logs in as the player whom the local world knows already. */
  private login(): Promise<void> {
    this.entered ??= this.enter();
    return this.entered;
  }

  private async enter(): Promise<void> {
    this.startLogin?.();
    await this.clock.until(() => !LoginModel.ins.isEmpty, 'the server list');
    LoginModel.ins.enterGame();
    await this.clock.until(() => ModuleMgr.ins.isInit, 'the main scene');
    await this.clock.ms(GREETED_AFTER_MS);
    await this.settle();
  }
}

/** Removes what stays when all views are closed: rewards that wait for their turn, some views, and the idle battle. */
function clearScreen(): void {
  RewardShowModule.reset();
  App.gui.layerImlp.clear();
  HangBattleMgr.ins.setActive(false);
}

/** A window may stay open below the main scene, as the recharge does. */
function closeWindows(): void {
  for (const { cPanel } of [...App.gui.layerImlp.ui_nodes.values()]) {
    if (cPanel?.NX_FLAG === 'CBaseWin') cPanel.closeSelf();
  }
}

/** Removes tips, messages and covers, which are no views and stay when all views are closed. */
function closeNotes(): void {
  while (TipsMgr.ins.tips) TipsMgr.ins.removeStackOnce();
  for (const message of PopMsg._showList) message.visible = false;
  App.tips.resClose();
  App.tips.cutOver();
  SceneCutAni.clearAni();
  App.tips.mapClose();
  MapCutAni.clearAni();
}

/** The clouds and the ink are the only skeletons in the highest layers. */
function isCovered(): boolean {
  const layers = [App.gui.getLayerByName(LayerType.MSG), App.gui.topLayer];
  const nodes = layers.flatMap((layer) => layer?.children ?? []);
  return loadingCovers.size > 0 || nodes.some((node) => node instanceof SpineAnimation);
}

function panelOf(name: string): PanelClass {
  const cls: unknown = new Map(ClassRegistry.all()).get(name);
  if (typeof cls === 'function' && 'openUI' in cls) return cls as unknown as PanelClass;
  throw new Error(`"${name}" is no sample, no view, and no UI id that is open for this player`);
}

function endBattles(): void {
  for (const type of [...BattleRoomMgr.ins.rooms.keys()]) BattleRoomMgr.ins.clearRoom(type);
}
