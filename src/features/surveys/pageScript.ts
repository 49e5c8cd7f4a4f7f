type Survey = { script: string; environment: string; event: string };

/** The names of the service's own events, and of the messages that the page passes on. */
export const SURVEY_PRESENTED = 'survey.presented';
export const SURVEY_CLOSED = 'survey.closed';

// Escape "<", which could close the script element.
const literal = (value: string) => JSON.stringify(value).replaceAll('<', String.raw`\u003c`);

/**
 * An empty page that loads the survey SDK, tracks the event, and posts a message when a survey opens or closes.
 * Commands are queued until the SDK loads.
 */
export const surveyPage = ({ script, environment, event }: Survey) => `<!doctype html><html lang="en-GB"><body><script>
(function (window, document, id) {
  if (!window.Sprig) {
    var Sprig = function () { Sprig._queue.push(arguments); };
    Sprig._queue = [];
    Sprig.appId = id;
    window.Sprig = window.UserLeap = Sprig;
    var loader = document.createElement('script');
    loader.async = true;
    loader.src = ${literal(script)} + '?id=' + encodeURIComponent(id);
    var first = document.getElementsByTagName('script')[0];
    first.parentNode.insertBefore(loader, first);
  }
  [${literal(SURVEY_PRESENTED)}, ${literal(SURVEY_CLOSED)}].forEach(function (name) {
    window.Sprig('addListener', name, function () { window.parent.postMessage({ name: name }, '*'); });
  });
  window.Sprig('track', ${literal(event)});
})(window, document, ${literal(environment)});
</script></body></html>`;
