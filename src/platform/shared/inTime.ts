/** Gives up on what takes too long. The work itself may still end, but nobody hears of it. */
export async function inTime<Result>(work: Promise<Result>, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer for ${milliseconds} ms`)), milliseconds);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
