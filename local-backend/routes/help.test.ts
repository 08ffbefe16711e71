import {FAQ_TALLIMO} from '@/data/tree/help/faqTallimo';
import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);

it.each([
  {country: 'CO', language: 'es-CO'},
  {country: 'BR', language: 'pt-BR'},
] as const)('answers every question of $language in $country', async ({country, language}) => {
  const {get} = await server.signIn(ANA);
  const categories: {id: string; icon: string}[] = (await get(`/orchestrator/help/fqa-categories?country=${country}`))
    .body;
  const answers = await Promise.all(categories.map(({id}) => get(`/orchestrator/help/fqa/category?id=${id}`)));

  const titles = FAQ_TALLIMO[language].faq.map(({content}) => content.map(({title}) => title));
  expect(answers.map(({body}) => body.map(({title}: {title: string}) => title))).toEqual(titles);
  expect(categories.every(({icon}) => icon)).toBe(true);
  expect(answers[0]?.body[0]).toMatchObject({video: '', amplitudeEvent: 'que_es_el_balance'});
});
