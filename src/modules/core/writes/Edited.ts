/** A record that was changed in a form, as the `change` of a write takes it. */
export interface Edited<Stored> {
  /** As the user saw it before he changed anything. */
  before: Stored;
  after: Stored;
}
