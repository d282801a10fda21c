/** Begins a work now, for whoever asks for it later. After a failure, asking again begins it anew. */
export function ahead(work: () => Promise<void>): () => Promise<void> {
  let begun: Promise<void> | undefined = work();
  // Avoids an unhandled rejection. Whoever awaits the result still gets the failure.
  begun.catch(() => {});
  return () => {
    const result = begun ?? work();
    begun = undefined;
    return result;
  };
}
