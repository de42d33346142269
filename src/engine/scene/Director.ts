import { ErrorHook } from '#framework/core/ErrorHook';
import { EventDispatcher } from '#framework/core/EventDispatcher';
import { LayoutPass } from '../layout/LayoutPass';
import { Node } from './Node';
import { UpdateList } from './UpdateList';

export type FramePhase = 'input' | 'layout' | 'draw';

/**
 * Steps the game. A frame consists of input, updates of components and the timer, late updates, widgets and layouts,
 * and drawing. It has no clock: the browser's frame loop or a test calls `step`.
 */
export class Director extends EventDispatcher {
  static readonly EVENT_SHOW = 'show';
  static readonly EVENT_HIDE = 'hide';
  /** Event: the size of the window, full screen or the orientation has changed. */
  static readonly EVENT_RESIZE = 'resize';
  static readonly ins = new Director();

  /** The parent of the scene and of the nodes that survive it. */
  readonly root = new Node('root');
  scene: Node | null = null;
  /** Frames a second that the loop aims for. */
  frameRate = 60;
  totalFrames = 0;
  private isDirectorPaused = false;
  private isLoopPaused = false;
  private readonly phases: Record<FramePhase, Set<(dt: number) => void>> = {
    input: new Set(),
    layout: new Set(),
    draw: new Set(),
  };

  constructor() {
    super();
    this.root.becomeSceneRoot();
    this.onPhase('layout', LayoutPass.run);
    this.on(Director.EVENT_RESIZE, LayoutPass, LayoutPass.windowResized);
  }

  /** Replaces the present scene. Nodes added with `addPersistRootNode` stay. */
  runScene(scene: Node): void {
    this.scene?.destroy();
    this.scene = scene;
    this.root.addChildAt(scene, 0);
  }

  addPersistRootNode(node: Node): void {
    this.root.addChildLast(node);
  }

  /** Calls `run` in this phase of every frame. The returned function ends it. */
  onPhase(phase: FramePhase, run: (dt: number) => void): () => void {
    this.phases[phase].add(run);
    return () => this.phases[phase].delete(run);
  }

  /** Pauses the updates of components and the timer. Drawing goes on. */
  pause(): void {
    this.isDirectorPaused = true;
  }

  resume(): void {
    this.isDirectorPaused = false;
  }

  /** Pauses everything, so that there are no frames. */
  pauseLoop(): void {
    this.isLoopPaused = true;
  }

  resumeLoop(): void {
    this.isLoopPaused = false;
  }

  get isPaused(): boolean {
    return this.isDirectorPaused || this.isLoopPaused;
  }

  /** Runs one frame. `dt` is in seconds. */
  step(dt: number): void {
    if (this.isLoopPaused) return;
    this.totalFrames++;
    this.runPhase('input', dt);
    if (!this.isDirectorPaused) {
      UpdateList.update(dt);
      UpdateList.lateUpdate(dt);
    }
    this.runPhase('layout', dt);
    this.runPhase('draw', dt);
  }

  /** Destroys every node and removes every listener. The phases stay. */
  reset(): void {
    for (const child of [...this.root.children]) child.destroy();
    this.scene = null;
    this.offAll();
    this.on(Director.EVENT_RESIZE, LayoutPass, LayoutPass.windowResized);
    LayoutPass.reset();
    UpdateList.reset();
    this.isDirectorPaused = this.isLoopPaused = false;
    this.frameRate = 60;
  }

  private runPhase(phase: FramePhase, dt: number): void {
    for (const run of this.phases[phase]) {
      try {
        run(dt);
      } catch (error) {
        ErrorHook.report(error, `frame phase ${phase}`);
      }
    }
  }
}
