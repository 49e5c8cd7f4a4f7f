import { useEffect, useRef, useState } from 'react';
import type { CSSProperties, PointerEvent } from 'react';
import { timeOf } from '@/ui/css';
import type { TrackProps } from './Track';
import { MOVE_TIME, placeOf, stepFrom, THRESHOLD } from './places';

const track: CSSProperties = {
  display: 'flex',
  flex: '1 1 auto',
  minHeight: 0,
  overflow: 'hidden',
  // Leaves vertical scrolling to the page.
  touchAction: 'pan-y',
};

/** A slide's offset from the viewport, in widths: 1 is just off to the right. */
const off = '(var(--home) - var(--place) + var(--drag, 0))';

const slide: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  flex: '0 0 100%',
  minWidth: 0,
  opacity: `calc(1 - max(${off}, -1 * ${off}))`,
  transform: `translateX(calc((${off} - var(--index)) * 100%))`,
};

/** An outgoing slide stays visible until its transition ends. */
const moving = `transform ${MOVE_TIME}ms ease-out, opacity ${MOVE_TIME}ms ease-out, visibility ${MOVE_TIME}ms`;

type Drag = { id: number; x: number; y: number; dx: number; hasMoved: boolean };

/** Uses CSS transitions: the welcome page has a carousel, and `Animated` stays out of the initial bundle. */
export const Track = ({ slides, row, place, onDrag, onSettle, onHold }: TrackProps) => {
  const view = useRef<HTMLDivElement>(null);
  const drag = useRef<Drag>(undefined);
  const isClickOver = useRef(false);
  const [isDragged, setDragged] = useState(false);
  const settled = useRef(place);
  const latest = useRef(onSettle);
  useEffect(() => {
    latest.current = onSettle;
  });

  useEffect(() => {
    if (settled.current === place) return undefined;
    const settle = () => {
      settled.current = place;
      latest.current();
    };
    const timer = setTimeout(settle, timeOf(MOVE_TIME));
    return () => clearTimeout(timer);
  }, [place]);

  const press = ({ pointerId: id, clientX: x, clientY: y, button, isPrimary }: PointerEvent) => {
    drag.current = isPrimary && button === 0 && row.count > 1 ? { id, x, y, dx: 0, hasMoved: false } : undefined;
    isClickOver.current = false;
    onHold(true);
  };
  const move = ({ clientX, clientY, pointerId }: PointerEvent) => {
    const held = drag.current;
    const element = view.current;
    if (!held || held.id !== pointerId || !element) return;
    held.dx = clientX - held.x;
    if (!held.hasMoved) {
      const [across, along] = [Math.abs(held.dx), Math.abs(clientY - held.y)];
      if (across <= THRESHOLD || across <= along) return;
      held.hasMoved = true;
      setDragged(true);
      element.setPointerCapture(pointerId);
      window.getSelection()?.removeAllRanges();
    }
    element.style.setProperty('--drag', `${held.dx / element.clientWidth}`);
  };
  const release = () => {
    const held = drag.current;
    drag.current = undefined;
    onHold(false);
    if (!held?.hasMoved) return;
    isClickOver.current = true;
    setDragged(false);
    view.current?.style.removeProperty('--drag');
    const to = stepFrom(place, held.dx < 0 ? 1 : -1, row);
    if (held.dx !== 0 && to !== place) onDrag(to);
  };

  return (
    <div
      ref={view}
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={release}
      onPointerLeave={() => !isDragged && onHold(false)}
      onFocus={() => onHold(true)}
      onBlur={() => onHold(false)}
      // Swallow the click that ends a drag.
      onClickCapture={(event) => {
        if (isClickOver.current) event.stopPropagation();
      }}
      onDragStart={(event) => event.preventDefault()}
      style={{ ...track, '--place': place } as CSSProperties}
    >
      {slides.map(({ node }, index) => {
        const home = placeOf(index, place, row);
        return (
          <div
            key={index}
            style={
              {
                ...slide,
                transition: isDragged ? undefined : moving,
                visibility: isDragged || home === place ? 'visible' : 'hidden',
                '--home': home,
                '--index': index,
              } as CSSProperties
            }
          >
            {node}
          </div>
        );
      })}
    </div>
  );
};
