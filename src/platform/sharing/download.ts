const PATIENCE = 60_000;

/** The file's content; rejects when it can't be had in time. */
export async function download(address: string): Promise<Blob> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), PATIENCE);
  try {
    const answer = await fetch(address, { signal: request.signal });
    if (!answer.ok) throw new Error(`The file's server answered ${answer.status}`);
    return await answer.blob();
  } finally {
    clearTimeout(timer);
  }
}
