import { App } from '#framework/App';
import { blockTouches } from './blockTouches';
import { CBasePanel } from './CBasePanel';

/** Base of views that fill the screen. Of the open ones only the latest is seen. */
export class CBaseScene extends CBasePanel {
  static override NX_FLAG = 'CBaseScene';
  override readonly NX_FLAG = 'CBaseScene';
  /** The music that plays while the scene is shown. */
  SOUND = '';
  /** Hides the scene below it, and is hidden by the next one. */
  useSceneStack = true;
  stopPropagation = true;

  /** It came by itself or tells of a success, and is tapped away: until then no news lies over it. */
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

  protected override __NX_OnInit(): void {
    this.node.sidedAlign = 0;
    this.node.pos(0, 0);
    blockTouches(this.node, this.stopPropagation);
  }
}
