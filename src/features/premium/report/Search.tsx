/*
 * Lists the searches made on a credit file in two groups, hard and soft, with one expandable row
 * per company and a dated line per search. Both groups are drawn by the same code from `lists`.
 */
import { formatDateToSlash } from '@/core/dates';
import type { CreditReport } from '@/state/types/premiumRecords';
import { Note } from '../parts/Note';
import { Group } from '../parts/Group';
import { EmptyLine, ExpandableRow, RowCard, ValueLine } from '../parts/rows';
import { ToneIcon } from '../parts/tones';
import { searches as texts } from './texts';
import { useOneOpen } from './useOneOpen';

/**
 * `as const` keeps `field` a literal, so it can index the report data with its type. The prefixes
 * keep the two lists apart: a company first in both gets keys starting `bank-c-0-` and
 * `bank-nc-0-`. Missing data and an empty list both lead to the `empty` text.
 */
const lists = [
  { field: 'creditSearches', prefix: 'bank-c-', title: texts.hardSearch, empty: texts.youHaveNoHard, tone: 'warning' },
  {
    field: 'nonCreditSearches',
    prefix: 'bank-nc-',
    title: texts.softSearch,
    empty: texts.youHaveNoSoft,
    tone: 'neutral',
  },
] as const;

export const Search = ({ data }: { data?: CreditReport['searches'] }) => {
  const toggleOf = useOneOpen();
  return (
    <>
      <Note text={texts.notice} />
      {lists.map(({ field, prefix, title, empty, tone }) => (
        <Group key={field} title={title}>
          <RowCard>
            {data?.[field]?.map(({ companyName, searchList }, index) => (
              <ExpandableRow
                key={index}
                {...toggleOf(`${prefix}${index}-${companyName}`)}
                testID={`${prefix}${index}`}
                title={companyName}
                text={texts.searches(searchList?.length ?? 0)}
                start={<ToneIcon icon="search" tone={tone} />}
              >
                {searchList?.map(({ agency, date }, line) => (
                  <ValueLine key={line} label={agency} value={formatDateToSlash(date)} />
                ))}
              </ExpandableRow>
            ))}
            {!data?.[field]?.length && <EmptyLine text={empty} />}
          </RowCard>
        </Group>
      ))}
    </>
  );
};
