/** The app store's own question for a rating. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** True when the question was asked; the store never tells the answer. */
  request(): Promise<boolean>;
}
