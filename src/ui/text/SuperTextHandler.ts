import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';

// biome-ignore lint/suspicious/noExplicitAny: a handler knows the parameter that its own markup gives
export type SpanHandler = (param?: any) => void;

/** The functions that a rich text can call when marked parts of it are tapped, by their names. */
@component('SuperTextHandler')
export class SuperTextHandler extends Component {
  private readonly handlers = new Map<string, SpanHandler>();

  install(handler: SpanHandler, target: unknown): void {
    this.handlers.set(handler.name, handler.bind(target));
  }

  /** Only registered functions can be called, whatever name the text contains. */
  call(name: string, param: string): void {
    this.handlers.get(name)?.(param);
  }

  cancel(handler: SpanHandler): void {
    this.handlers.delete(handler.name);
  }

  remove(): void {
    this.destroy();
  }
}
