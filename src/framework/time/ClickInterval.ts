import { Timer } from '../core/Timer';

/**
 * Decorator for tap handlers. Ignores a tap that follows the last accepted one of the same object within `ms`
 * milliseconds.
 */
export function ClickInterval(ms: number) {
  return <Handler extends (...args: never[]) => unknown>(
    _target: object,
    _name: string,
    descriptor: TypedPropertyDescriptor<Handler>,
  ): void => {
    const handler = descriptor.value as Handler;
    const acceptedAt = new WeakMap<object, number>();
    descriptor.value = function (this: object, ...args: never[]): unknown {
      const now = Timer.gSysTimer.currTimer;
      if (now - (acceptedAt.get(this) ?? Number.NEGATIVE_INFINITY) < ms) return undefined;
      acceptedAt.set(this, now);
      return handler.apply(this, args);
    } as Handler;
  };
}
