import { App } from '#framework/App';
import { blockTouches } from './blockTouches';
import { CBasePanel } from './CBasePanel';

/** Base of views that fill the screen. Only the scene opened last is visible. */
export class CBaseScene extends CBasePanel {
  static override NX_FLAG = 'CBaseScene';
  override readonly NX_FLAG = 'CBaseScene';
  /** The music that plays while the scene is shown. */
  SOUND = '';
  /** Whether the scene hides the one below it, and is hidden by the next. */
  useSceneStack = true;
  stopPropagation = true;

  /** True for celebrations and other scenes that open by themselves and close with a tap. They hold back news. */
  get holdsNews(): boolean {
    return !this.useSceneStack && this.stopPropagation;
  }

  override showPanel(): void {
    super.showPanel();
    if (this.SOUND) App.audio.playBGM(this.SOUND);
  }

  override hidePanel(): void {
    if (this.SOUND) App.audio.stopBGM(this.SOUND);
  }

  protected override get isOverlay(): boolean {
    return !this.useSceneStack;
  }

  protected override __NX_OnInit(): void {
    this.node.sidedAlign = 0;
    this.node.pos(0, 0);
    blockTouches(this.node, this.stopPropagation);
  }
}
