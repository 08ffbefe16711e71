import type {Contacts} from './types';

interface ContactPicker {
  select(properties: string[], options: {multiple: boolean}): Promise<{name: string[]; tel: string[]}[]>;
}

const picker = (navigator as {contacts?: ContactPicker}).contacts;

export const contacts: Contacts = {
  // The choice of contacts is the permission.
  askForAccess: async () => 'granted',
  async getAll() {
    // A desktop has no contact book, so there is one to try the import with.
    if (!picker) return (await import('./sampleBook')).sampleBook;
    const people = await picker.select(['name', 'tel'], {multiple: true});
    return people.map(({name, tel}, index) => ({id: String(index), displayName: name[0], phoneNumbers: tel}));
  },
};
