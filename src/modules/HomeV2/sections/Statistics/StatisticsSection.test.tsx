/*
 * Runs the statistics section in the whole app against a mocked home service: once with an answer
 * that covers the kinds of cards and the press, once with calls that fail.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {homeService} from '@/modules/HomeV2/repositories/homeService';
import {crashReporter} from '@/platform/crashReporter';
import {productAnalytics} from '@/platform/productAnalytics';
import {openShop, renderInApp} from '@/testing/renderInApp';
import {StatisticsSection} from './StatisticsSection';
import type {StatisticsSectionData} from './useStatisticsData';

const getStatistics = jest.spyOn(homeService, 'getSDUIHomeStatistics');
/**
 * Wraps the section in the only part of the response that is set here; the cast stands in for the
 * rest.
 */
const answer = (data: StatisticsSectionData) =>
  ({data}) as Awaited<ReturnType<typeof homeService.getSDUIHomeStatistics>>;

it('shows the figures as they come, with the sign of the change, and leads to the screen that was named', async () => {
  getStatistics.mockResolvedValue(
    answer({
      hasRealStats: true,
      cards: [
        {type: 'product', label: 'Tu producto estrella', name: 'Arroz', value: 119_000},
        {type: 'earnings', label: 'Tus ganancias', variation: 8, isPositive: false, comparisonLabel: 'frente a ayer'},
        {type: 'earnings', label: 'Sin comparación', value: 500},
      ],
      cta: {label: 'Ver más', route: 'B2B'},
    }),
  );
  await renderInApp(<StatisticsSection />, {shop: await openShop()});

  // The '$0' comes from the earnings card without a value, and the minus from isPositive being
  // false, as the change itself is a plain 8.
  for (const text of ['$119.000', '$0', '-8%', 'frente a ayer']) expect(screen.getByText(text)).toBeOnTheScreen();
  // The last card has no change, so it must not show a percentage.
  expect(screen.getAllByText(/%/)).toHaveLength(1);
  expect(screen.getByTestId('empty-product-image')).toBeOnTheScreen();

  const logEvent = jest.spyOn(productAnalytics, 'logEvent');
  fireEvent.press(screen.getByTestId('statistics-section-container'));
  expect(logEvent).toHaveBeenCalledWith('home_statistics_widget_selected', {
    hasRealStats: true,
    ctaRoute: 'B2B',
    ctaLabel: 'Ver más',
  });
  expect(await screen.findByText('Esta sección no está disponible')).toBeOnTheScreen();
});

it('keeps its place while it loads, and leaves it when there is nothing to show', async () => {
  const report = jest.spyOn(crashReporter, 'captureException').mockImplementation();
  // Takes over the reject function of the first request, so that the test decides when it fails.
  let fail = (_: Error) => {};
  getStatistics
    .mockReturnValueOnce(new Promise((_, reject) => (fail = reject)))
    .mockRejectedValue(new Error('timeout'));
  // Not awaited yet, because the skeleton has to be seen while the request is still open.
  const drawing = renderInApp(<StatisticsSection />, {shop: await openShop()});
  expect(await screen.findByTestId('statistics-section-skeleton')).toBeOnTheScreen();

  await act(async () => fail(new Error('timeout')));
  await drawing;
  expect(screen.queryByTestId('statistics-section-skeleton')).toBeNull();
  // The first request and one later try have both failed by now.
  expect(report).toHaveBeenCalledTimes(2);
});
