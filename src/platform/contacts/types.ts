export interface DeviceContact {
  id: string;
  displayName?: string;
  givenName?: string;
  phoneNumbers: string[];
}

export interface Contacts {
  isAvailable: boolean;
  /** The whole contact book; in a browser, those that the user chooses from it. */
  getAll(): Promise<DeviceContact[]>;
}
