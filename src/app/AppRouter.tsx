import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLocation } from '@/core/navigation/query';
import { useOnMount } from '@/core/useOnMount';
import { Routes } from '@/ui/Routes';
import { captureQuery, keepIntendedLocation } from './parts/arrival';
import { useFeedbackWidget, useSessionCheck } from './parts/useSessionCheck';
import { routes } from './routes';

/** The routes, plus the effects that run on every page. */
export const AppRouter = () => {
  const location = useLocation();
  useSessionCheck();
  useFeedbackWidget();

  useOnMount(() => {
    keepIntendedLocation(location).catch(reportUnexpected);
  });

  useEffect(() => {
    if (location.search) captureQuery(location.search).catch(reportUnexpected);
  }, [location.search]);

  return (
    <>
      <StatusBar animated barStyle="dark-content" />
      <Routes routes={routes} next="/home" />
    </>
  );
};
