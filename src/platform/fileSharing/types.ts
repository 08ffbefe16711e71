export interface ShareRequest {
  message?: string;
  /** A file as "file://" and its path, or the address of a picture. */
  url?: string;
  title?: string;
  /** For targets that have one, such as e-mail. */
  subject?: string;
  filename?: string;
}

export interface ShareResult {
  success: boolean;
  message: string;
  dismissedAction?: boolean;
  /** Without a share sheet the text is on the clipboard, and the user knows. */
  isCopied?: boolean;
}

export interface FileSharing {
  /** Opens the share sheet. Closing it without sharing rejects with "User did not share", where the system tells. */
  share(request: ShareRequest): Promise<ShareResult>;
}
