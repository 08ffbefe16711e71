import type {ReactNode} from 'react';

type RenderPage<Page> = (scene: {route: Page}) => ReactNode;

/** On phones the pager itself keeps the pages that were shown. */
export const useKeptPages = <Page extends {key: string}>(
  renderPage: RenderPage<Page>,
): {renderPage: RenderPage<Page>; pages: ReactNode} => ({
  renderPage,
  pages: null,
});
