import { EQUIFAX_CHARACTERISTICS } from '@/state/shared/premium/constants';
import type { SimulatorCharacteristic as Characteristic } from '@/state/types/premiumRecords';

const { SSC3, SSC12 } = EQUIFAX_CHARACTERISTICS;

/** The segment that each moved slider stands on, by the slider's index. */
export type Choices = Record<number, number | undefined>;

export const getCurrentSegment = ({ currentSegment }: Characteristic) => Math.max(currentSegment, 0);

const isPaired = ({ identifier }: Characteristic) => identifier === SSC3 || identifier === SSC12;

const partnerIndex = (data: readonly Characteristic[], { identifier }: Characteristic) =>
  data.map((other) => other.identifier).lastIndexOf(identifier === SSC3 ? SSC12 : SSC3);

/** Leaves out what can't be calculated: a current segment that doesn't exist, or half of the pair. */
export const usableCharacteristics = (data: readonly Characteristic[] | null | undefined) => {
  const whole = (data ?? []).filter(
    (one) => one.segments?.[getCurrentSegment(one)] && (!isPaired(one) || one.segments[1]),
  );
  return whole.filter((one) => !isPaired(one) || partnerIndex(whole, one) >= 0);
};

const totalPoints = (data: readonly Characteristic[], choices: Choices) => {
  const segmentAt = (index: number) => choices[index] ?? getCurrentSegment(data[index]);
  const pointsOf = (one: Characteristic, index: number) => {
    const partner = partnerIndex(data, one);
    // While its partner is at segment 0, one of the pair takes the partner's points for segment 0 or 1.
    if (isPaired(one) && segmentAt(partner) === 0)
      return data[partner].segments[Math.min(segmentAt(index), 1)].adjustment;
    return one.segments[segmentAt(index)].adjustment;
  };
  return data.reduce((sum, one, index) => sum + pointsOf(one, index), 0);
};

/** The score with the chosen segments in place of today's. `data` comes from `usableCharacteristics`. */
export const simulateScore = (score: number, data: readonly Characteristic[], choices: Choices) =>
  Math.min(Math.max(score - totalPoints(data, {}) + totalPoints(data, choices), 0), 1000);

/** Cuts a label around the words that open its explanation. Words that it doesn't contain follow it. */
export const splitLabel = ({ label, linkText, popupData }: Characteristic) => {
  if (!linkText || !(popupData?.title || popupData?.body)) return { before: label, link: '', after: '' };
  const at = label.indexOf(linkText);
  if (at < 0) return { before: `${label} `, link: linkText, after: '' };
  return { before: label.slice(0, at), link: linkText, after: label.slice(at + linkText.length) };
};
