import type {Contacts} from './types';

interface ContactPicker {
  select(properties: string[], options: {multiple: boolean}): Promise<{name: string[]; tel: string[]}[]>;
}

const picker = (navigator as {contacts?: ContactPicker}).contacts;

export const contacts: Contacts = {
  isAvailable: Boolean(picker),
  async getAll() {
    const people = (await picker?.select(['name', 'tel'], {multiple: true})) ?? [];
    return people.map(({name, tel}, index) => ({id: String(index), displayName: name[0], phoneNumbers: tel}));
  },
};
