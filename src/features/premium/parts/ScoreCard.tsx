import { calculateGrade, creditBands } from '@/state/shared/premium/grades';
import { P } from '@/ui/Text';
import { Dial } from '@/ui/dial/Dial';
import { useTheme } from '@/ui/theme';
import { DarkCard } from './DarkCard';

/** A credit score on its dial, and what its band means. */
export const ScoreCard = ({ score }: { score?: number }) => {
  const band = calculateGrade(score);
  const { white075 } = useTheme();
  return (
    <DarkCard>
      <Dial
        kind="credit"
        score={band && Number(score)}
        grade={band?.title}
        band={band && { index: creditBands.indexOf(band), color: band.color }}
        caption="out of 1000"
      />
      {band && (
        <P small align="center" style={{ color: white075 }}>
          {band.content}
        </P>
      )}
    </DarkCard>
  );
};
