import type {ReactNode} from 'react';
import type {Tab} from './TabView';

type RenderPage = (scene: {route: Tab}) => ReactNode;

/** On phones the pager itself keeps the pages that were shown. */
export const useKeptPages = (renderPage: RenderPage): {renderPage: RenderPage; pages: ReactNode} => ({
  renderPage,
  pages: null,
});
