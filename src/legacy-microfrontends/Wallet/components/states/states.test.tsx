/*
 * Renders the three state views and checks which texts and which picture win. The cases set the
 * table's texts against the caller's own, and the picture of a type against a given source. Each
 * view must hold exactly one image, since the search for it fails on none or several.
 */
import {render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {Image} from 'react-native';
import {EmptyStateView} from './EmptyStateView';
import {ErrorHandler} from './ErrorHandler';
import {ErrorHandlerView} from './ErrorHandlerView';

/**
 * Passed even where the table should win, so that a wrong order of precedence shows up in the
 * test.
 */
const own = {title: 'Mi título', message: 'Mi mensaje'};
const picture = {uri: 'https://tallimo.example/pos.png'};
const emptyError = require('../../assets/illustrations/emptyState/emptyError.png');
const notFound = require('../../assets/illustrations/notFound.png');
const hand = require('../../assets/illustrations/handNotFound.png');

// The first case passes a source and still expects the picture of ERROR; the third has no type, so
// the same source is used. The last two differ by screen: the history ignores the caller's texts,
// and wallet-home shows them although the table has a case for it.
it.each<{name: string; view: ReactElement; texts: string[]; source: unknown}>([
  {
    name: 'EmptyStateView of a known screen',
    view: <EmptyStateView type="ERROR" sourceScreen="wallet-home" source={picture} hasCTA />,
    texts: ['Error de carga', 'Hablar con un asesor'],
    source: emptyError,
  },
  {
    name: 'EmptyStateView with texts of its own',
    view: <EmptyStateView type="ERROR" sourceScreen="wallet-home" {...own} />,
    texts: ['Mi título', 'Mi mensaje'],
    source: emptyError,
  },
  {
    name: 'EmptyStateView without a type',
    view: <EmptyStateView source={picture} {...own} />,
    texts: ['Mi título', 'Mi mensaje'],
    source: picture,
  },
  {
    name: 'ErrorHandler of a screen without a text',
    view: <ErrorHandler errorType="NOT_FOUND" sourceScreen="transaction-detail" message="Mi mensaje" />,
    texts: ['Mi mensaje'],
    source: notFound,
  },
  {
    name: 'ErrorHandlerView of a known screen',
    view: <ErrorHandlerView errorType="NOT_FOUND" sourceScreen="consignment-history" {...own} />,
    texts: ['No hay información por mostrar', 'No tienes consignaciones recibidas\nen tu cuenta en esta fecha'],
    source: hand,
  },
  {
    name: 'ErrorHandlerView of another screen',
    view: <ErrorHandlerView errorType="NOT_FOUND" sourceScreen="wallet-home" {...own} />,
    texts: ['Mi título', 'Mi mensaje'],
    source: hand,
  },
])('$name', ({view, texts, source}) => {
  render(view, {wrapper: ThemeProvider});
  // getByText itself throws unless exactly one element has the whole text.
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual(source);
});
