export interface Photo {
  uri: string;
  /** Media type such as "image/jpeg"; "" when unknown. */
  type: string;
  /** "" when the device gives none, as for a new photo. */
  fileName: string;
}

/** Scaled down to fit, never up. */
export interface PhotoSize {
  maxWidth: number;
  maxHeight: number;
}

export interface Photos {
  /** Null when the user picks nothing. */
  pick(size: PhotoSize): Promise<Photo | null>;
  /** Opens the camera; null when the user takes no photo. */
  take(size: PhotoSize): Promise<Photo | null>;
  /** Puts a picture into the phone's gallery; in a browser, among the downloads. */
  saveToGallery(uri: string): Promise<void>;
}
