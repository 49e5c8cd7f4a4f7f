import { useAppSelector } from '@/core/store';

/** The survey that the screen started: over all of it once it is there, and out of reach until then. */
export const SurveyLayer = () => {
  const page = useAppSelector((state) => state.sprig.sprigWebView);
  const isPresented = useAppSelector((state) => state.sprig.isSurveyPresented);
  if (!page) return null;
  return (
    <div
      inert={!isPresented}
      style={{
        position: 'absolute',
        inset: 0,
        display: 'flex',
        zIndex: isPresented ? 10 : -1,
        opacity: isPresented ? 1 : 0,
      }}
    >
      {page}
    </div>
  );
};
