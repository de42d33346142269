import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';

const [IN_MS, OUT_MS] = [200, 150];

/** Lets a part of the screen appear, also one that is just going. */
export function fadeIn({ node }: Component): void {
  App.Tween.clearAll(node);
  if (!node.active) node.alpha = 0;
  node.active = true;
  App.Tween.to(node, { alpha: 1 }, IN_MS, 'sineOut');
}

/** `done` is not called when the part appears again before it has gone. */
export function fadeOut({ node }: Component, done?: () => void): void {
  App.Tween.clearAll(node);
  App.Tween.to(node, { alpha: 0 }, OUT_MS, 'sineIn', () => {
    node.active = false;
    done?.();
  });
}

export function showAtOnce({ node }: Component, isShown: boolean): void {
  App.Tween.clearAll(node);
  node.alpha = 1;
  node.active = isShown;
}
