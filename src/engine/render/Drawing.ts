import type { TextureView } from '../assets/Texture2D';
import { CameraMgr } from '../camera/CameraMgr';
import { GameScreen } from '../camera/GameScreen';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { TextFonts } from '../text/TextFonts';
import { DrawList } from './DrawList';
import { Painter } from './Painter';

/** Puts a finished list of triangles on the screen. */
export interface DrawBackend {
  /** Called before a frame is painted. */
  prepare(): void;
  /** `background` is the "#rrggbb" that the first camera clears the screen to. */
  draw(list: DrawList, background: string): void;
  /** Takes a picture that is being loaded, so that no frame has to. */
  upload?(bitmap: ImageBitmap): Promise<TextureView>;
}

/**
 * The drawing phase of every frame. When nothing in the scene changed, nothing is drawn. Without a
 * back-end, as in tests, the scene keeps its sizes and nothing else happens.
 */
export class Drawing {
  static readonly ins = new Drawing();

  backend: DrawBackend | null = null;
  private readonly list = new DrawList();
  private readonly painter = new Painter();
  private drawnVersion = -1;

  constructor() {
    Director.ins.onPhase('draw', () => this.run());
  }

  private run(): void {
    // Both only grow, so their sum changes with either.
    const version = GameScreen.version + TextFonts.version;
    if (!this.backend || (!Node.hasChanged && version === this.drawnVersion)) return;
    this.drawnVersion = version;
    // A text that finds its new size while it is painted asks for one more frame.
    Node.hasChanged = false;
    this.backend.prepare();
    const cameras = CameraMgr.sorted();
    this.painter.paint(Director.ins.root, cameras, this.list);
    this.backend.draw(this.list, cameras[0]?.clearColor ?? '#000000');
  }
}
