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
  /** Called before each frame is painted. */
  prepare(): void;
  /** `background` is the colour "#rrggbb" with which the first camera clears the screen. */
  draw(list: DrawList, background: string): void;
  /** Sends a picture to the graphics while it is loaded, so that no frame has to do this. */
  upload?(bitmap: ImageBitmap): Promise<TextureView>;
}

/**
 * The drawing phase of every frame. If nothing has changed, nothing is drawn. Without a back-end, as in tests, the
 * scene only keeps its sizes.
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
    // Both numbers only increase, so their sum changes with each.
    const version = GameScreen.version + TextFonts.version;
    if (!this.backend || (!Node.hasChanged && version === this.drawnVersion)) return;
    this.drawnVersion = version;
    // Reset before painting, as a text that gets a new size then needs another frame.
    Node.hasChanged = false;
    this.backend.prepare();
    const cameras = CameraMgr.sorted();
    this.painter.paint(Director.ins.root, cameras, this.list);
    this.backend.draw(this.list, cameras[0]?.clearColor ?? '#000000');
  }
}
