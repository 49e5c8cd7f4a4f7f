import type { Page } from '../page.ts';
import { html, page } from '../page.ts';

const questions = [
  ['Does checking your own credit score lower it?', 'No. Only you can see that you looked.'],
  ['Does your rent show on your credit report by itself?', 'No. It counts once it is reported to the agencies.'],
  ['How long does a missed payment stay on your report?', 'Six years, though it matters less with time.'],
  ['Does the electoral roll help your score?', 'Yes. It lets lenders confirm where you live.'],
  ['Is it best to use all of your credit limit?', 'No. Lenders like to see less than a third of it used.'],
  ['Do all agencies give you the same score?', 'No. Each has its own scale and its own data.'],
];

/** The credit quiz. Its last link opens a new window, since in a frame it couldn't reach the app. */
export const quiz: Page = () =>
  page(
    'How much do you know about credit?',
    [
      ...questions.map(
        ([question, answer]) =>
          html`<details class="card">
            <summary><b>${question}</b></summary>
            <p>${answer}</p>
          </details>`,
      ),
      html`<a class="button" href="/dovrel-grow/credit-quiz-premium" target="_blank">Finish the quiz</a>`,
    ],
    true,
  );
