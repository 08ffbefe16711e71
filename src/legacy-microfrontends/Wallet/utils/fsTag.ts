/** Names an element for tests: fsTag`home-cta` gives "wallet-home-cta". */
export const fsTag = (texts: TemplateStringsArray, ...values: unknown[]) => `wallet-${String.raw(texts, ...values)}`;
