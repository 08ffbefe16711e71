/** The identity service's word that the account is no more. Any other failure may pass. */
export function isAccountGone(error: unknown): boolean {
  if (!(error instanceof Error)) return false;
  const {code} = error as {code?: string};
  return code === 'auth/user-disabled' || code === 'auth/user-token-expired' || isAccountGone(error.cause);
}
