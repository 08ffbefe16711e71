export interface NoticeOptions {
  length?: 'SHORT' | 'LONG';
  position?: 'TOP' | 'CENTER' | 'BOTTOM';
}

export interface QuestionButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface Notices {
  /** The system's own short notice: on Android and in the browser; iOS has none and shows nothing. */
  show(text: string, options?: NoticeOptions): void;
  /** The system's dialog; two buttons are the usual case. */
  ask(question: {title: string; message?: string; buttons: QuestionButton[]}): void;
}
