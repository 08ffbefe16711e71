/** Breaks a request off that takes too long, and rejects. */
export function sendInTime<Answer>(milliseconds: number, send: (signal: AbortSignal) => Promise<Answer>) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), milliseconds);
  return send(limit.signal).finally(() => clearTimeout(timer));
}
