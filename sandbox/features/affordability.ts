import type { Answer, Bills, CategoryChoice, RentShare } from '@/features/affordability/api';
import type { AffordabilityQuestion } from '@/state/rentAffordability';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { Refusal } from '../api.ts';
import { yearlyIncome } from './income.ts';

type Category = CategoryChoice['category'];
type State = { trackerPc: number | null; bills: Bills | null; category: Category | null; answers: string[] };

export const start = (): State => ({ trackerPc: null, bills: null, category: null, answers: [] });

const STANDARD_PC = 40;
const noBills: Bills = { energy: -1, gas: -1, water: -1, councilTax: -1, tvMedia: -1, internet: -1, other: -1 };

export const finished: Stage = ({ affordability }) => {
  affordability.trackerPc = STANDARD_PC;
  affordability.bills = { ...noBills, energy: 60, gas: 50, water: 30, councilTax: 140, tvMedia: 20, internet: 30 };
};

const recordOf = (me: Me, now: Date) => {
  const { trackerPc, bills } = me.affordability;
  const incomeMonthly = Math.round(yearlyIncome(me, now) / 12);
  const total = bills ? Object.values(bills).reduce((sum, amount) => sum + Math.max(amount, 0), 0) : -1;
  return {
    isTrackerInitiated: trackerPc !== null,
    isBillInitiated: bills !== null,
    trackerInfo: {
      incomeMonthly,
      trackerPc,
      trackerRentAmount: Math.round((incomeMonthly * (trackerPc ?? 0)) / 100),
      isIndustryStandards: trackerPc === STANDARD_PC,
    },
    billInfo: { ...(bills ?? noBills), total },
  };
};

const catalogue: Record<Category, [topic: string, question: string, first: string, second: string][]> = {
  FINANCE: [
    ['HOUSE', 'When would you like to buy a home?', 'Within a year', 'Some time later'],
    ['HOUSE', 'Would you consider shared ownership?', 'Yes, I would', 'No, not for me'],
    ['HOUSE', 'Where would your deposit come from?', 'A gift from family', 'My own savings'],
    ['SAVING', 'What would you save for?', 'A rainy day', 'A trip to remember'],
    ['SAVING', 'Do you save every month?', 'Yes, I do', 'Not yet'],
    ['SAVING', 'What would you do with £500?', 'Put it aside', 'Pay off debts'],
  ],
  LIFESTYLE: [
    ['MOBILITY', 'How would you get to work?', 'By bike', 'By bus'],
    ['MOBILITY', 'And home after a night out?', 'In a taxi', 'On the night bus'],
    ['MOBILITY', 'Which bike would you ride?', 'My own', 'A hired one'],
    ['FOOD', 'Where would you spend more?', 'On groceries', 'On eating out'],
    ['FOOD', 'What’s for Friday night?', 'A burger in town', 'A takeaway'],
    ['FOOD', 'What would you do more often?', 'Cook at home', 'Try new restaurants'],
    ['HEALTH', 'Where would you exercise?', 'At a gym', 'At home'],
    ['HEALTH', 'How would you unwind?', 'With a workout', 'At a spa'],
    ['HEALTH', 'Would you track your health?', 'Yes, every step', 'No, thanks'],
  ],
};

const noQuestion: AffordabilityQuestion = { id: '', category: '', questionText: '', order: '', options: [] };

const quizOf = ({ category, answers: { length: index } }: State) => {
  const next = category && catalogue[category][index];
  if (!next) return { isInitiated: category !== null, isComplete: category !== null, nextQuestion: noQuestion };
  const [topic, questionText, ...texts] = next;
  const options = texts.map((optionText, side) => {
    const customId = `${category}_${topic}_option_${2 * index + side + 1}`;
    return { id: customId.toLowerCase(), optionText, customId };
  });
  const nextQuestion = { id: `${category}-${index + 1}`, category, questionText, order: index + 1, options };
  return { isInitiated: true, isComplete: false, nextQuestion };
};

const saveBills = ({ me, body, now }: Call<Bills>) => {
  me.affordability.bills = body;
  return recordOf(me, now);
};

export const routes: Routes = {
  'GET /facts/financial-info': ({ me, now }) => {
    const yearly = yearlyIncome(me, now);
    return {
      grossMonthlyIncome: Math.round(yearly / 12),
      monthlyRentAffordability: Math.round(yearly / 30),
      ...(me.affordability.trackerPc !== null && recordOf(me, now)),
    };
  },

  'POST /affordability': ({ me, now }) => {
    if (!yearlyIncome(me, now)) throw new Refusal(400, 'Verify your income first.');
    me.affordability.trackerPc ??= STANDARD_PC;
    return recordOf(me, now);
  },
  'PUT /affordability': ({ me, body: { trackerPc }, now }: Call<RentShare>) => {
    if (!Number.isFinite(trackerPc) || trackerPc < 0 || trackerPc > 100)
      throw new Refusal(400, 'This share is not valid.');
    me.affordability.trackerPc = trackerPc;
    return recordOf(me, now);
  },
  'POST /affordability/bill': saveBills,
  'PUT /affordability/bill': saveBills,

  'GET /affordability/questions': ({ me }) => quizOf(me.affordability),
  'POST /affordability/response': ({ me, body: { category } }: Call<CategoryChoice>) => {
    if (!Object.hasOwn(catalogue, category)) throw new Refusal(400, 'There is no such category.');
    return quizOf(Object.assign(me.affordability, { category, answers: [] }));
  },
  'POST /affordability/answer': ({ me: { affordability }, body }: Call<Answer>) => {
    const { id, options } = quizOf(affordability).nextQuestion;
    // A repeated answer only brings the app up to date.
    if (body.questionId === id) {
      if (!options.some((option) => option.id === body.optionId)) throw new Refusal(400, 'There is no such option.');
      affordability.answers.push(body.optionId);
    }
    return quizOf(affordability);
  },
};

export const controls = {
  restartQuiz: {
    label: 'The affordability quiz starts again',
    appliesTo: (me) => me.affordability.category !== null,
    run: (me) => void Object.assign(me.affordability, { category: null, answers: [] }),
  },
} satisfies Controls;
