import { createStyles } from '@/ui/theme';

/** The rows and figures that the tracker's screens share. */
export const useRowStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  /** Two texts at opposite ends, which wrap when there is no room for both. */
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  line: { minHeight: 56, paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: theme.divider },
  fill: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1, color: theme.black },
  amount: { color: theme.black, fontVariant: ['tabular-nums'] },
}));
