/** A question, answered in paragraphs, in steps or in both. */
interface FaqText {
  title: string;
  answer?: string[];
  list?: string[];
}

export interface FaqTextCategory {
  category: string;
  content: FaqText[];
}

/** Questions about the payments service, which only remote configuration brings. */
export interface PaymentsFaqCategory {
  category: string;
  content: {title: string; answer: string[]; list: string[]; event: string}[];
}

export interface HelpVideo {
  title: string;
  /** Id on the video host. */
  id: string;
  analytics: string;
}

// The videos get their ids through remote configuration, once they are published.
export const helpVideo = (name: string, title: string): HelpVideo => ({
  title,
  id: '',
  analytics: `help_videos_${name}`,
});
