export type SurveyPageProps = {
  /** The whole page, as text. */
  html: string;
  onPresented: () => void;
  onClosed: () => void;
};

/** On phones the service's own kit shows its surveys. */
export const SurveyPage = (_props: SurveyPageProps) => null;
