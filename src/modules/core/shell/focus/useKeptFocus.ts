/** On phones the top bar leads a screen reader to its title, and nothing else has to be led. */
export function useKeptFocus() {}
