/*
 * Shows the blog entry whose link is in the store; the article and video pages share one component
 * and differ in the title and the video flag.
 */
import { goBack } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Redirect } from '@/ui/Routes';
import { WebScreen } from '@/ui/web/WebScreen';
import { pageTitles } from '../texts';

const BlogPage = (page: { title: string; isVideo?: boolean }) => {
  const dispatch = useAppDispatch();
  const url = useAppSelector((state) => state.dovrelGrow.blogSlideLink);
  // A link to this page names no entry.
  if (!url) return <Redirect to={GROW_TAB} />;
  // The spread passes on the title, and the video flag where it is set.
  return <WebScreen {...page} url={url} onBack={() => dispatch(goBack(1, GROW_TAB))} />;
};

export const WebPage = () => <BlogPage title={pageTitles.article} />;
export const VideoPage = () => <BlogPage title={pageTitles.video} isVideo />;
