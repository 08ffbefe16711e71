export interface ShareRequest {
  message?: string;
  /** A file as "file://" and its path, or the address of a picture, which may still be drawn. */
  url?: string | Promise<string>;
  title?: string;
  /** For targets that have one, such as e-mail. */
  subject?: string;
  filename?: string;
}

export interface ShareResult {
  success: boolean;
  message: string;
  dismissedAction?: boolean;
  /** What a browser without a share sheet has done with the file and the text. */
  instead?: 'saved' | 'copied' | 'savedAndCopied';
}

export interface FileSharing {
  /** Opens the share sheet. Closing it without sharing rejects with "User did not share", where the system tells. */
  share(request: ShareRequest): Promise<ShareResult>;
}
