const waiting: (() => void)[] = [];
/** One for all calls: each channel is dear to make, and dearer to collect. */
let channel: MessageChannel | undefined;

/** Lets the browser do what is waiting, a frame too. Sooner than a timer, which it holds back. */
export function nextTask(): Promise<void> {
  if (!channel) {
    channel = new MessageChannel();
    channel.port1.onmessage = () => waiting.shift()?.();
  }
  channel.port2.postMessage(null);
  return new Promise((resolve) => waiting.push(resolve));
}
