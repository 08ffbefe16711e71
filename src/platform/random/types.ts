export interface Random {
  /** A new random UUID (version 4) on each call. */
  uuid(): string;
}
