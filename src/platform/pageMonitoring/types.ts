/** Joins the monitoring of pages in a web view to that of the app. */
export interface PageMonitoring {
  /** True when the message was meant for the monitoring service and needs no other answer. */
  takeMessage(text: string, allowedHosts: string[]): boolean;
}
