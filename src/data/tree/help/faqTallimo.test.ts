/*
 * Compares the finished help content of both languages by structure, leaving out wording and
 * videos.
 */
import {FAQ_TALLIMO} from './faqTallimo';

test('both languages answer the same questions in as many paragraphs and steps', () => {
  // Reduces a question to its event and two lengths, such as ['help_questions_es_balance', 2, 0]
  // for the first one.
  const shapes = Object.values(FAQ_TALLIMO).map(({faq}) =>
    faq.map(({content}) => content.map(({analytics, answer, list}) => [analytics, answer.length, list.length])),
  );
  expect(shapes[0]).toEqual(shapes[1]);
  // flat() merges the categories into one list of questions: 2 + 5 + 7 + 3 + 2 + 2 + 3 = 24. This
  // catches a question that was dropped from both languages at once.
  expect(shapes[0]!.flat()).toHaveLength(24);
});
