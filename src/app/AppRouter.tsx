import { useEffect, useRef } from 'react';
import { StatusBar } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLocation } from '@/core/navigation/query';
import { useOnMount } from '@/core/useOnMount';
import { useAppSelector } from '@/core/store';
import { hasTouch } from '@/platform/os';
import { Routes } from '@/ui/Routes';
import { Shield } from '@/ui/Shield';
import { PageLock } from '@/ui/page/PageLock';
import { captureQuery, keepIntendedLocation, shortenUrl } from './parts/arrival';
import { useFeedbackWidget, useSessionCheck } from './parts/useSessionCheck';
import { pathsToPrefetch, routes } from './routes';

/** The routes, plus the effects that run on every page. */
export const AppRouter = () => {
  const location = useLocation();
  const isAuthenticated = useAppSelector((state) => state.auth.isAuthenticated);
  useSessionCheck();
  useFeedbackWidget();

  useOnMount(() => {
    keepIntendedLocation(location).catch(reportUnexpected);
  });

  // Shortening the URL changes the query once more.
  const shortened = useRef('');
  useEffect(() => {
    if (!location.search || location.search === shortened.current) return;
    void captureQuery(location.search);
    shortened.current = shortenUrl();
  }, [location.search]);

  return (
    <>
      <StatusBar animated barStyle="dark-content" />
      <PageLock>
        <Routes routes={routes} prefetch={pathsToPrefetch(isAuthenticated, location.pathname)} />
      </PageLock>
      {/* The tab bar stays in place, so that a quick tap on another tab counts. */}
      {hasTouch && <Shield key={location.pathname.startsWith('/home') ? 'tabs' : location.key} />}
    </>
  );
};
