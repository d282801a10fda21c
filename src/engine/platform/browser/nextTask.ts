/** Completes once every promise has called back. A timer would do, but waits 4 ms. */
export const nextTask = (): Promise<unknown> =>
  new Promise(resolve => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });
