import { decode } from '@/core/navigation/match';
import { flowStart, flowTypeName } from '@/state/shared/plans/constants';
import { useMatch } from '@/ui/Routes';

const oneOf = <Name extends string>(table: Record<Name, Name>, value: string | undefined, fallback: Name) =>
  value && Object.hasOwn(table, value) ? (value as Name) : fallback;

/** The parameters of the plans' routes. One that the route lacks is empty; an unknown start or kind is the default. */
export const useParams = () => {
  const params: Record<string, string | undefined> = useMatch()?.params ?? {};
  return {
    startNav: oneOf(flowStart, params.startNav, 'HOME'),
    flowType: oneOf(flowTypeName, params.flowType, 'NORMAL'),
    planCode: decode(params.catSelect ?? params.planName ?? params.subscriptionCode),
    from: decode(params.from),
    frequency: decode(params.frequency),
    subscriptionOrderId: decode(params.subscriptionOrderId),
    token: decode(params.token),
  };
};
