/** Speaks to one of the smaller services; a body makes it a POST. Rejects on any answer but a success. */
export async function requestJson<Answer>(address: string, body?: unknown, signal?: AbortSignal): Promise<Answer> {
  const post = {method: 'POST', headers: {'Content-Type': 'application/json'}, body: JSON.stringify(body)};
  const answer = await fetch(address, {...(body !== undefined && post), signal});
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}`);
  return answer.status === 204 ? (undefined as Answer) : answer.json();
}
