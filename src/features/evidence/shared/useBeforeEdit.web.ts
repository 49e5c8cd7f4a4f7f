import { useEffect, useRef } from 'react';

export const useBeforeEdit = () => {
  /** What the last tap or click was on, unless a key has been pressed since. */
  const pressed = useRef<Node | null>(null);
  useEffect(() => {
    const page = new AbortController();
    const options = { capture: true, signal: page.signal };
    document.addEventListener('pointerdown', ({ target }) => (pressed.current = target as Node), options);
    document.addEventListener('keydown', () => (pressed.current = null), options);
    return () => page.abort();
  }, []);

  return (ask: (isTyping?: boolean) => void) => {
    const field = document.activeElement;
    // A press in a dialog can only give the focus back.
    const isPressed = document.querySelector('main')?.contains(pressed.current);
    if (isPressed || !field?.matches('input, textarea')) return ask();
    const visit = new AbortController();
    const { signal } = visit;
    const askInstead = (event: Event) => {
      event.preventDefault();
      ask(true);
    };
    field.addEventListener('beforeinput', askInstead, { signal });
    field.addEventListener('blur', () => visit.abort(), { signal });
  };
};
