import { useAppSelector } from '@/core/store';

/** The screen's survey: hidden and inert until it opens, then an overlay. */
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
