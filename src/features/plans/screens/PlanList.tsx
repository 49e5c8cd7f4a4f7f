import { useParams } from '../parts/useParams';
import { RentTrackingList } from '../shared/RentTrackingList';

export default function PlanList() {
  const { startNav, flowType, planCode } = useParams();
  return <RentTrackingList key={planCode} startNav={startNav} flowType={flowType} catSelect={planCode} />;
}
