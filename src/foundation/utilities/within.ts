/** Gives the answer, or nothing when it takes longer than so many milliseconds. */
export function within<Answer>(time: number, answer: Promise<Answer>): Promise<Answer | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, time, undefined);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
