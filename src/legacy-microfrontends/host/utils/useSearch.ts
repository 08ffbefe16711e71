import {useState} from 'react';

interface SearchOptions<Item> {
  properties: (keyof Item)[];
  initialSearchTerm?: string;
  initialData?: Item[];
}

/** The items of which one of the properties begins with the term, property by property. */
export function useSearch<Item>({properties, initialSearchTerm = '', initialData = []}: SearchOptions<Item>) {
  const search = (searchTerm: string) => {
    const start = searchTerm.toLowerCase();
    const matches = (value: unknown) => value != null && String(value).toLowerCase().startsWith(start);
    return {
      searchTerm,
      searchResults: start
        ? properties.flatMap((property) => initialData.filter((item) => matches(item[property])))
        : initialData,
    };
  };
  const [found, setFound] = useState(() => search(initialSearchTerm));
  const setSearchTerm = (searchTerm: string) => setFound(search(searchTerm));

  return {...found, setSearchTerm, reset: () => setSearchTerm('')};
}
