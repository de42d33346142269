const waiting: (() => void)[] = [];
/** One channel for all calls, as creating and collecting them takes long. */
let channel: MessageChannel | undefined;

/** Lets the browser do waiting work, including a frame. A timer would be delayed longer. */
export function nextTask(): Promise<void> {
  if (!channel) {
    channel = new MessageChannel();
    channel.port1.onmessage = () => waiting.shift()?.();
  }
  channel.port2.postMessage(null);
  return new Promise((resolve) => waiting.push(resolve));
}
