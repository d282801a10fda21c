/** Completes in the next task, after the callbacks of all promises. A timer would do, too, but waits 4 ms. */
export const nextTask = (): Promise<unknown> =>
  new Promise(resolve => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });
