import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import type { TableRow } from '#tables/core/TableRow';
import { PlotSettingLO } from '#tables/guides/PlotSettingLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import type { NXImage } from '#ui/widgets/NXImage';
import { PlayedPlots } from './PlayedPlots';
import { BACKGROUND_FADE_MS, PlotSceneH } from './PlotScene.h';
import { PlotType } from './PlotType';

type Line = TableRow<typeof PlotSettingLO>;

const FRAMES_PER_CHARACTER = 6;
const IN_THE_LIGHT_MS = 1800;
const DIALOG_Y = -170;
const POINTER_DROP = 3;
const LEFT = { roleX: -300, textX: -160, scaleX: 1 } as const;
const RIGHT = { roleX: 275, textX: -310, scaleX: -1 } as const;

/** Of who listens. */
const IN_THE_SHADE = '#c4beb8';

const sideOf = ({ dir }: Line) => (dir === 'left' ? LEFT : RIGHT);
const linesOf = (plotId: number) => PlotSettingLO.getMulti(['plotId'], [plotId]);

/** Plays a story line by line. A touch shows the whole line at once, the next touch goes on. */
@component('PlotScene')
export class PlotScene extends PlotSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  private lines: Line[] = [];
  private line: Line | undefined;
  /** Number of the line. A line that was left while it waited sees by it that it must not start. */
  private turn = 0;
  private isLineWhole = true;
  private background = '';
  private sounds: (number | undefined)[] = [];
  private onEnd: (() => void) | undefined;

  /** Resolves at the plot's end. Undefined when there is nothing to play, or the plot was played in this run. */
  static override openUI(plotId?: number, isRepeatable = false): Promise<void> | undefined {
    const played = PlayedPlots.ins.ids;
    if (!plotId || played.has(plotId)) return undefined;
    if (!isRepeatable) played.add(plotId);
    if (linesOf(plotId).length === 0) return undefined;
    RewardShowModule.Resume();
    return new Promise((resolve) =>
      RewardShowModule.Open(PlotScene, false, null, LayerType.GUIDE, plotId, resolve, isRepeatable),
    );
  }

  /** If this plot replaces another one, what waits for the other's end goes on. */
  override onOpen(_plotId: number, onEnd?: () => void): void {
    this.releaseWaiter();
    this.onEnd = onEnd;
  }

  /** A plot that opens by itself leaves the screen bright at first, so that news can end. A touch starts it. */
  override onRefresh(plotId: number, _onEnd?: () => void, isAskedFor = false): void {
    this.addClick(this, this.onSkip);
    this.empty();
    this.lines = [...linesOf(plotId)];
    this.shadeImg.visible = false;
    if (isAskedFor) void this.startLine();
    else this.timer.once(IN_THE_LIGHT_MS, this, this.startLine);
  }

  override onHide(): void {
    this.empty();
    this.releaseWaiter();
  }

  onSkip(): void {
    this.timer.clearAll(this);
    if (this.line?.content && !this.isLineWhole) {
      this.isLineWhole = true;
      this.textOf(this.line).text = this.line.content;
    } else {
      void this.startLine();
    }
  }

  private async startLine(): Promise<void> {
    const line = this.lines.shift();
    this.leaveLine();
    if (!line) {
      this.releaseWaiter();
      this.closeSelf();
      return;
    }
    const { turn } = this;
    this.shadeImg.visible = true;
    this.line = line;
    this.isLineWhole = false;
    if (line.background !== this.background) await this.changeBackground(line.background);
    if (line.delay > 0 && turn === this.turn) await TimeWaitFor.WaitForMS(line.delay);
    if (turn !== this.turn) return;
    this.layOut(line);
    this.sounds = [line.bgSound, line.voice].filter(Boolean).map((sound) => App.audio.playEffect(sound));
    if (!this.isLineWhole) this.type(line, 1);
  }

  /** Fades to another background. Stops if the player has moved on to a line with a different one. */
  private async changeBackground(background: string): Promise<void> {
    this.background = background;
    await this.fadeBackground('hideBackground');
    if (background === this.background) await this.bgImg.setSprite(background);
    if (background === this.background) await this.fadeBackground('showBackground');
  }

  private fadeBackground(clip: string): Promise<void> {
    this.bgImg.getComponent(Animation)?.play(clip);
    return TimeWaitFor.WaitForMS(BACKGROUND_FADE_MS);
  }

  private layOut(line: Line): void {
    const [x = 0, y = 0] = line.dialogOffset ?? [];
    const isBubble = line.type === PlotType.BUBBLE;
    if (!line.type) App.log.error(`${line.id} --- PlotScene:::没有填写剧情类型`);
    this.dialogBox.visible = !!line.content && !isBubble;
    this.bubbleBox.visible = this.pointerBox.visible = !!line.content && isBubble;
    if (isBubble) {
      const reach = (this.w - this.bubbleBox.w) / 2;
      this.bubbleBox.pos(clamp(x, -reach, reach), y);
      this.pointerBox.pos(x, y - POINTER_DROP);
      return;
    }
    const listener = linesOf(line.plotId).find((other) => other.roleImg && sideOf(other) !== sideOf(line));
    this.listenerImg.visible = !!listener;
    if (listener) showFigure(this.listenerImg, listener);
    this.listenerImg.color = IN_THE_SHADE;
    showFigure(this.roleImg, line);
    this.dialogTF.x = sideOf(line).textX;
    this.dialogBox.pos(x, DIALOG_Y + y);
    this.nameTF.text = line.name;
    this.nameBox.visible = !!line.name;
  }

  private type(line: Line, count: number): void {
    const characters = [...line.content];
    this.textOf(line).text = characters.slice(0, count).join('');
    if (count < characters.length) this.timer.frameOnce(FRAMES_PER_CHARACTER, this, this.type, [line, count + 1]);
    else this.timer.once(line.closeTime, this, this.onSkip);
  }

  private textOf(line: Line): Label {
    return line.type === PlotType.BUBBLE ? this.bubbleTF : this.dialogTF;
  }

  private leaveLine(): void {
    this.turn++;
    this.timer.clearAll(this);
    for (const sound of this.sounds.splice(0)) App.audio.putEffect(sound);
    this.line = undefined;
    this.dialogBox.visible = this.bubbleBox.visible = this.pointerBox.visible = false;
    this.dialogTF.text = this.bubbleTF.text = '';
  }

  private empty(): void {
    this.leaveLine();
    this.lines = [];
    this.bgImg.skin = this.background = '';
  }

  private releaseWaiter(): void {
    this.onEnd?.();
    this.onEnd = undefined;
  }
}

function showFigure(figure: NXImage, line: Line): void {
  const { roleX, scaleX } = sideOf(line);
  figure.skin = line.roleImg === 'PLAYER' ? playerPortrait() : line.roleImg;
  figure.x = roleX + line.roleOffsetX;
  figure.scaleX = scaleX;
}

function playerPortrait(): string {
  return PlayerRoleConfigLO.get(PlayerModule.ins.vo.role)?.roleLo?.storyURL ?? '';
}
