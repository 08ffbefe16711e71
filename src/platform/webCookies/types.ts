/** The cookies that the pages in `WebView` see; in a browser they get them with the values handed over. */
export interface WebCookies {
  /** The cookies sent to an address, by name. */
  get(address: string): Promise<Record<string, string>>;
  set(address: string, name: string, value: string): Promise<void>;
  clearAll(): Promise<void>;
}
