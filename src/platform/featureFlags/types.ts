export type FlagAttributes = Record<string, string | number | boolean | undefined>;

/** Answers at once from its copy of the flags: "control" for an unknown flag and until it is ready. */
export interface FlagClient {
  /** Resolves once the flags are loaded, rejects when that takes more than 10 seconds. */
  ready(): Promise<void>;
  /** Calls the listener when the flags are loaded, or soon if they are already. Returns its removal. */
  onReady(listener: () => void): () => void;
  getTreatment(name: string, attributes?: FlagAttributes): string;
  getTreatments(names: string[], attributes?: FlagAttributes): Record<string, string>;
  /** The configuration is a text that goes with the treatment; null where there is none. */
  getTreatmentWithConfig(name: string, attributes?: FlagAttributes): {treatment: string; config: string | null};
  destroy(): void;
}

interface FlagFactory {
  /** The client of a traffic key (a user or store id), the same one each time; without a key, that of the factory's own. */
  client(trafficKey?: string): FlagClient;
}

export interface FeatureFlags {
  createFactory(options: {serviceKey: string; trafficKey: string}): FlagFactory;
}
