/** Paths are plain, without "file://". In a browser the files last until the page is closed. */
export interface Files {
  documentsFolder: string;
  /** The folder that all apps share on Android; the documents folder elsewhere. */
  downloadsFolder: string;
  exists(path: string): Promise<boolean>;
  makeFolder(path: string): Promise<void>;
  /** Writes what the address answers over a file of the same path; rejects when the answer is no success. */
  download(address: string, path: string): Promise<void>;
  /** Other apps may be given a file from the app's own cache, and not from the outer one. Gives the path of the copy. */
  copyToCache(path: string): Promise<string>;
  remove(path: string): Promise<void>;
  /** Opens the file in the phone's viewer, letting the user choose the app. */
  open(path: string): Promise<void>;
}
