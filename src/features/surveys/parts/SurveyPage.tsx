export type SurveyPageProps = {
  /** The page's HTML. */
  html: string;
  onPresented: () => void;
  onClosed: () => void;
};

/** On phones the native SDK shows surveys. */
export const SurveyPage = (_props: SurveyPageProps) => null;
