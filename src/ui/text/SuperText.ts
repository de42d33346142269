import { component } from '#engine/scene/ClassRegistry';
import { RichText } from '#engine/text/RichText';
import { type SpanHandler, SuperTextHandler } from './SuperTextHandler';

/** The rich text for all views: for colours, pictures, and parts that can be tapped. */
@component('SuperText')
export class SuperText extends RichText {
  /** "#rrggbb", for text without a colour of its own. */
  get fColor(): string {
    return this.fontColor;
  }

  set fColor(value: string) {
    this.fontColor = value;
  }

  /** Lets markup for taps call these functions by their names, with `target` as `this`. */
  regHandler(functions: readonly SpanHandler[], target: unknown): SuperTextHandler {
    const handler = this.getComponent(SuperTextHandler) ?? this.addComponent(SuperTextHandler);
    for (const each of functions) handler.install(each, target);
    this.handleTouch = true;
    this.onSpanClick = (name, param) => handler.call(name, param);
    return handler;
  }
}
