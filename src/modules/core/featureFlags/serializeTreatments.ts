/** Whether a flag is on; nothing for a named variant. */
export function isTreatmentOn(treatment: string) {
  if (treatment === 'on') return true;
  return treatment === 'off' || treatment === 'control' ? false : undefined;
}

export const serializeTreatments = (treatments: Record<string, string>) =>
  Object.fromEntries(Object.entries(treatments).map(([name, treatment]) => [name, isTreatmentOn(treatment)]));
