const problems = new Set<string>();

/** Fails the running test once it has ended, for what would otherwise pass unseen. */
export const reportProblem = (problem: string) => void problems.add(problem);

export function takeProblems() {
  const found = [...problems];
  problems.clear();
  return found;
}
