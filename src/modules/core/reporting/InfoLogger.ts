interface Info {
  message: string;
  toast?: boolean;
  show?: boolean;
}

/** Is told what went well. Nothing keeps it so far. */
export const InfoLogger: (info: Info) => void = () => {};
