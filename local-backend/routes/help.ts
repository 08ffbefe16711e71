import {Hono} from 'hono';
import {z} from 'zod';
import {FAQ_TALLIMO} from '@/data/tree/help/faqTallimo';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import type {AppEnv} from '../backend';
import {getLanguage} from '../books/languages';
import {getUser} from '../http/access';
import {refuse} from '../http/refuse';
import {readQuery} from '../http/requests';

const languages = {es: FAQ_TALLIMO['es-CO'].faq, pt: FAQ_TALLIMO['pt-BR'].faq};

/** The drawing of each category, in the order of the texts. */
const icons = ['balance', 'dollarSign', 'debts', 'inventory', 'people', 'userBusiness', 'userPerson'];

/** An id says in which language its category is written. */
const categories = Object.entries(languages).flatMap(([language, faq]) =>
  faq.map(({category, content}, index) => ({id: `${language}-${index}`, name: category, icon: icons[index], content})),
);

export const helpRoutes = new Hono<AppEnv>()
  .get('/orchestrator/help/fqa-categories', (c) => {
    getUser(c);
    const {country} = readQuery(c, z.object({country: z.string()}));
    const language = getLanguage(COUNTRIES_V2.find(({acronym}) => acronym === country)?.id ?? null);
    const ofLanguage = categories.filter(({id}) => id.startsWith(language));
    return c.json(ofLanguage.map(({id, name, icon}) => ({id, name, icon})));
  })

  .get('/orchestrator/help/fqa/category', (c) => {
    getUser(c);
    const {id: wanted} = readQuery(c, z.object({id: z.string()}));
    const category = categories.find(({id}) => id === wanted);
    if (!category) throw refuse(404, 'There is no such category');
    return c.json(
      category.content.map(({title, answer, list, amplitude, analytics}, index) => ({
        id: `${wanted}-${index}`,
        title,
        answer,
        list,
        video: '',
        amplitudeEvent: amplitude,
        analyticsEvent: analytics,
      })),
    );
  });
